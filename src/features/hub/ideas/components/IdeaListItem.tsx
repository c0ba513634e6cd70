import { StyleSheet, View } from 'react-native';

import { useNow } from '@/core/dates/useNow';
import { useTranlator } from '@/core/language/language';
import { CoinChips } from '@/ui/images/CoinChips';

import { FollowingBtn } from '../../rows/components/FollowingBtn';
import { AuthorHeader, HubCard } from '../../rows/components/HubCard';
import { RowExcerpt, RowFooter, RowPicture, RowTitle } from '../../rows/components/RowParts';
import type { HubTopic } from '../../rows/models';
import { getLastReplyAge } from '../../rows/rowTexts';
import { useOpenTopic } from '../../rows/useOpenRow';
import { type IdeaRow, isIdeaAd } from '../models';
import { BannerIdeaItem } from './BannerIdeaItem';

type Props<Row> = {
  item: Row;
  /** The coin on whose page the list stands: it is not named again. */
  currentCoinId?: number;
};

export const IdeaListItem = ({ item, ...props }: Props<IdeaRow>) =>
  isIdeaAd(item) ? <BannerIdeaItem ad={item} /> : <Idea item={item} {...props} />;

const Idea = ({ item, currentCoinId }: Props<HubTopic>) => {
  const { value, language } = useTranlator();
  const openTopic = useOpenTopic();
  const { author, title, excerpt, image } = item;
  const coins = item.coins.filter(({ id }) => id !== currentCoinId);
  const chips = coins.length > 0 && <CoinChips coins={coins} />;
  const age = getLastReplyAge(item, language, useNow());
  const note = age && `${value.topic_last_reply} ${age}`;

  return (
    <HubCard
      label={title || excerpt}
      row={item}
      note={note}
      onPress={openTopic(item)}
      header={
        author && (
          <AuthorHeader author={author} createdAt={item.createdAt}>
            <FollowingBtn author={author} />
          </AuthorHeader>
        )
      }
    >
      {!image && chips}
      <RowTitle>{title}</RowTitle>
      <RowExcerpt>{excerpt}</RowExcerpt>
      {image && (
        <RowPicture image={image}>
          <View style={styles.chips}>{chips}</View>
        </RowPicture>
      )}
      <RowFooter note={note} row={item} />
    </HubCard>
  );
};

const styles = StyleSheet.create({ chips: { position: 'absolute', top: 8, left: 8, right: 8 } });
