import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import type { Reaction, VotedRecord } from '../../reactions';
import { useReaction } from '../../useReaction';

const labels = {
  fa: { like: 'می‌پسندم', dislike: 'نمی‌پسندم' },
  en: { like: 'Like', dislike: 'Dislike' },
};

type ButtonProps = { kind: Reaction; count: number; isChosen: boolean; onPress: () => void };

const VoteButton = ({ kind, count, isChosen, onPress }: ButtonProps) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const [Arrow, tint] = kind === 'like' ? [Icons.Asc, color.COLOR_CHART_UP] : [Icons.Desc, color.COLOR_CHART_DOWN];
  const ink = isChosen ? color.COLOR_ON_CHART : tint;
  const figure = formatLocalNumber(count, language);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={listWords([labels[language][kind], figure], language)}
      {...selectedState(isChosen)}
      onPress={onPress}
      style={({ pressed }) => [styles.target, pressed && { opacity: 0.6 }]}
    >
      <View style={[styles.pill, { borderColor: tint, backgroundColor: isChosen ? tint : color.COLOR_SURFACE_100 }]}>
        <Text size={12} weight="bold" numberOfLines={1} style={[styles.count, { color: ink }]}>
          {figure}
        </Text>
        <Arrow width={16} height={16} stroke={ink} />
      </View>
    </Pressable>
  );
};

/** Whether readers like a piece of news. A vote can be changed, not taken back. */
export const VoteButtons = ({ item }: { item: VotedRecord }) => {
  const { likes, dislikes, reaction } = item;
  const react = useReaction(item);
  const vote = (kind: Reaction) => {
    if (reaction !== kind) react(kind);
  };
  return (
    <View style={styles.buttons}>
      <VoteButton kind="dislike" count={dislikes} isChosen={reaction === 'dislike'} onPress={() => vote('dislike')} />
      <VoteButton kind="like" count={likes} isChosen={reaction === 'like'} onPress={() => vote('like')} />
    </View>
  );
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 6 },
  target: { height: 44, justifyContent: 'center' },
  pill: {
    minWidth: 54,
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderRadius: 13,
  },
  count: { flex: 1, textAlign: 'center' },
});
