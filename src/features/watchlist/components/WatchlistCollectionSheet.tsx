/*
 * Opens a sheet with a paged list of watchlists, either the user's own or the public ones of a
 * given owner, and reports which one is pressed. The query feeds usePagedList, whose props are
 * spread over the sheet's list, while refreshing is wired separately. The list is asked for again
 * when the sheet mounts, so rows from an earlier opening can be shown until the answer comes.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import type { Numeric } from '@/data/coins/numeric';
import { LayoutConstants } from '@/ui/layout/constants';
import { ListSheet } from '@/ui/sheets/ListSheet';
import { usePagedList } from '@/ui/states/usePagedList';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import type { WatchListModel, WatchListsItemModel } from '../models';
import { useWatchlistCollectionInfiniteQuery } from '../queries';
import { WatchListItem } from './WatchListItem';
import { WatchListItemSkeleton } from './WatchListItemSkeleton';

type Props = {
  title: string;
  /** Whose public lists to choose from; without it the user's own. */
  owner?: NonNullable<WatchListModel['owner']>;
  currentWatchlist: { watchlist_id: Numeric };
  /**
   * Called on a press while the sheet is still closing; onCancel then follows once it has closed,
   * so onCancel alone does not mean that nothing was chosen.
   */
  onConfirm: (item: WatchListsItemModel) => void;
  /** Called when the sheet has closed. */
  onCancel: () => void;
  onCreateWatchlist?: () => void;
};

/** How far the mark of the list on screen reaches beyond the texts. */
const BLEED = 12;

/** Somebody's watchlists, of which one is chosen. */
export const WatchlistCollectionSheet = ({
  title,
  owner,
  currentWatchlist,
  onConfirm,
  onCancel,
  onCreateWatchlist,
}: Props) => {
  const { value } = useTranlator();
  // One prop settles both arguments: with an owner the query asks for that user's public lists,
  // without one ownerId is undefined and isPublic is false.
  const query = useWatchlistCollectionInfiniteQuery({ ownerId: owner?.user_id, isPublic: Boolean(owner) });
  // The refetch serves both the opening and the pull. At the opening cancelRefetch is false, so a
  // request already under way is left to finish instead of being started anew.
  const { watchlists, refetch } = query;
  const list = usePagedList({
    query,
    length: watchlists.length,
    placeholder: <WatchListItemSkeleton />,
    placeholderHeight: LayoutConstants.BookmarkItem,
    errorText: value.watchlist_load_error,
  });
  const pull = usePullRefresh(refetch);
  // what was there at the last opening is shown meanwhile
  useEffect(() => void refetch({ cancelRefetch: false }), [refetch]);

  // Rows are placed by reckoning and not by measuring: row 3 starts at three times BookmarkItem. A
  // row of another height, or a header above the rows, would put the offsets wrong.
  return (
    <ListSheet
      title={owner ? `${title} · ${owner.display_name}` : title}
      height="75%"
      create={onCreateWatchlist && { title: value.new_watchlist, onPress: onCreateWatchlist }}
      onClosed={onCancel}
    >
      {(close) => (
        <BottomSheetFlatList
          {...list}
          // the sheet makes one of its own, which goes with its dragging
          refreshControl={undefined}
          refreshing={pull.refreshing}
          onRefresh={() => void pull.onRefresh()}
          data={watchlists}
          keyExtractor={({ id }: WatchListsItemModel) => String(id)}
          getItemLayout={(_lists: unknown, index: number) => ({
            length: LayoutConstants.BookmarkItem,
            offset: LayoutConstants.BookmarkItem * index,
            index,
          })}
          renderItem={({ item }: { item: WatchListsItemModel }) => (
            <WatchListItem
              item={item}
              myWatchList={!owner}
              tintBleed={BLEED}
              currentWatchlist={currentWatchlist}
              onPress={() => {
                close();
                onConfirm(item);
              }}
            />
          )}
          style={styles.list}
          contentContainerStyle={styles.rows}
        />
      )}
    </ListSheet>
  );
};

/**
 * The negative margin widens the list by BLEED on both sides and the padding moves the rows back
 * in, so -12 + 12 leaves the texts where they were. The mark then has room inside the list, which
 * would otherwise clip it.
 */
const styles = StyleSheet.create({
  list: { flex: 1, marginHorizontal: -BLEED },
  rows: { paddingHorizontal: BLEED },
});
