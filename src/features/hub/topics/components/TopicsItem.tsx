import { StyleSheet, View } from 'react-native';

import { readTime } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';

import { AuthorHeader, HubCard } from '../../rows/components/HubCard';
import { CategoryPill, Pill } from '../../rows/components/Pill';
import { Counter, RowExcerpt, RowTitle, SmallText } from '../../rows/components/RowParts';
import { SymbolChips } from '../../rows/components/SymbolChips';
import type { HubTopic } from '../../rows/models';
import { getLastReplyAge, getTagSymbols } from '../../rows/rowTexts';
import { useOpenTopic } from '../../rows/useOpenRow';

type Props = {
  item: HubTopic;
  /** Of the coin on whose page the row stands. */
  currentTag?: string;
};

/** A row of a list of topics. */
export const TopicsItem = ({ item, currentTag }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const openTopic = useOpenTopic();
  const direction = useDirection();
  const { title, excerpt, categoryId, isAnswered, isClosed, hasNewPosts, createdAt } = item;
  // a topic of unknown age counts as old
  const replyAge = getLastReplyAge(item, language, useNow(), readTime(createdAt) || 0);
  const note = replyAge && `${value.topic_last_reply} ${replyAge}`;
  const states = [hasNewPosts && value.topic_new_replies, isClosed && value.topic_closed].filter(Boolean);

  return (
    <HubCard
      label={[title || excerpt, ...states].join('، ')}
      row={{ title, excerpt, replies: item.replies }}
      note={note}
      onPress={openTopic(item)}
      header={
        <AuthorHeader author={item.author ?? { username: '', name: '-' }} createdAt={createdAt}>
          <View style={[styles.pills, direction.row]}>
            <CategoryPill categoryId={categoryId} />
            {isAnswered && (
              <Pill
                text={value.topic_answered}
                color={color.COLOR_PRIMARY}
                background={color.COLOR_PRIMARY_LIGHT}
                icon={<Icons.CorrectAnswer width={10} height={10} stroke={color.COLOR_PRIMARY} />}
              />
            )}
          </View>
        </AuthorHeader>
      }
    >
      <View style={[styles.title, direction.row]}>
        {hasNewPosts && <View style={[styles.dot, { backgroundColor: color.COLOR_PRIMARY }]} />}
        <View style={styles.rest}>
          <RowTitle>{title}</RowTitle>
        </View>
        {isClosed && <Icons.Lock width={13} height={13} stroke={color.COLOR_TEXT_200} />}
      </View>
      <RowExcerpt>{excerpt}</RowExcerpt>
      <View style={[styles.footer, direction.row]}>
        <SymbolChips symbols={getTagSymbols(item.tags, currentTag)} />
        <View style={styles.rest} />
        <Counter icon={Icons.HubComment} count={item.replies ?? 0} />
        {note ? <SmallText shrinks>{note}</SmallText> : null}
      </View>
    </HubCard>
  );
};

const styles = StyleSheet.create({
  pills: { flexWrap: 'wrap', gap: 4 },
  title: { alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  rest: { flex: 1 },
  footer: { alignItems: 'center', gap: 6 },
});
