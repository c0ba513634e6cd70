import { StyleSheet, View } from 'react-native';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';

import { categoryLooks } from '../categories';
import type { HubTopic } from '../models';
import { getLastReplyAge, getTagSymbols } from '../rowTexts';
import { useOpenTopic } from '../useOpenRow';
import { Contributor } from './Contributor';
import { FollowingBtn } from './FollowingBtn';
import { AuthorHeader, HubCard } from './HubCard';
import { CategoryPill } from './Pill';
import { RowExcerpt, RowFooter, RowPicture, RowTitle, SmallText } from './RowParts';
import { SymbolChips } from './SymbolChips';

type Props = {
  item: HubTopic;
  /** Leaves out the author; the time moves to the footer. */
  hideHeader?: boolean;
  /** Where people see whom they follow already. */
  hideFollow?: boolean;
};

/** The card of a feed: a topic, a reply, or a contributor of the leaderboard. */
export const TrendItem = ({ item, ...props }: Props) =>
  item.standing ? <Contributor author={item.author} standing={item.standing} /> : <Post item={item} {...props} />;

const Post = ({ item, hideHeader, hideFollow }: Props) => {
  const { value, language } = useTranlator();
  const openTopic = useOpenTopic();
  const now = useNow();
  const { author, createdAt, isReply, title, excerpt, image } = item;

  const getNote = () => {
    if (hideHeader) return getAge(createdAt, language, now);
    const age = isReply ? '' : getLastReplyAge(item, language, now);
    return age && `${value.topic_last_reply} ${age}`;
  };
  const note = getNote();

  return (
    <HubCard
      label={title || excerpt}
      row={item}
      note={note}
      onPress={openTopic(item)}
      header={
        author && !hideHeader ? (
          <AuthorHeader author={author} createdAt={createdAt}>
            {!hideFollow && <FollowingBtn author={author} />}
          </AuthorHeader>
        ) : null
      }
    >
      {isReply ? (
        <ReplyContext title={title} />
      ) : (
        <>
          <Labels item={item} />
          <RowTitle>{title}</RowTitle>
        </>
      )}
      <RowExcerpt lines={isReply ? 3 : 2}>{excerpt}</RowExcerpt>
      {image && <RowPicture image={image} />}
      <RowFooter note={note} row={item} />
    </HubCard>
  );
};

const ReplyContext = ({ title }: { title: string }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  return title ? (
    <View style={[styles.context, direction.row]}>
      <Icons.HubComment width={14} height={14} stroke={color.COLOR_TEXT_200} />
      <SmallText>{`${value.topic_reply_in} «${title}»`}</SmallText>
    </View>
  ) : null;
};

const Labels = ({ item: { categoryId, tags } }: Pick<Props, 'item'>) => {
  const direction = useDirection();
  const symbols = getTagSymbols(tags);
  if (!symbols.length && !categoryLooks[categoryId ?? 0]) return null;
  return (
    <View style={[styles.labels, direction.row]}>
      <CategoryPill categoryId={categoryId} />
      <SymbolChips symbols={symbols} />
    </View>
  );
};

const styles = StyleSheet.create({
  context: { alignItems: 'center', gap: 6 },
  labels: { flexWrap: 'wrap', alignItems: 'center', gap: 4 },
});
