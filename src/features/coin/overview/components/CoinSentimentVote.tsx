import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { SkeletonGroup } from '@/ui/loading/Skeleton';
import { Text } from '@/ui/text/Text';

import { useVote } from '../useVote';
import { VoteButton } from './VoteButton';
import { VoteRow } from './VoteRow';

const sides = ['bearish', 'bullish'] as const;

type Props = {
  id: number;
  /** Of the coin. */
  name: string;
  enabled: boolean;
};

/** How the users see the coin today, and the question to those who have not voted. */
export const CoinSentimentVote = ({ id, name, enabled }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { vote, isError, isPending, isSending, handleVoteAction } = useVote(id, enabled);
  const [pressed, setPressed] = useState<(typeof sides)[number]>();
  return (
    <View style={{ gap: 14 }}>
      <SkeletonGroup paused={isError || undefined}>
        <VoteRow vote={vote} />
      </SkeletonGroup>
      {!vote?.user_voted && (
        <>
          <Text
            weight="600"
            style={[
              styles.question,
              { color: color.COLOR_TEXT_400, writingDirection: language === 'fa' ? 'rtl' : 'ltr' },
            ]}
          >
            {(value.section_1_q + name + value.section_2_q).trim()}
          </Text>
          <View style={styles.buttons}>
            {sides.map((side) => (
              <VoteButton
                key={side}
                side={side}
                disabled={isPending || !id}
                isSending={isSending && pressed === side}
                onPress={() => {
                  setPressed(side);
                  return handleVoteAction(side === 'bullish');
                }}
              />
            ))}
          </View>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  question: { textAlign: 'center', lineHeight: 24 },
  buttons: { flexDirection: 'row', gap: 12 },
});
