import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactElement, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import type { CoinModel } from '@/data/coins/coin';
import { ListWebSocketManager } from '@/features/coinLists';
import { CoinColumns, CoinItem, CoinItemSkeleton, MarketSortHeader, type RowGrip } from '@/features/coins';
import { LayoutConstants } from '@/ui/layout/constants';
import type { Navigation } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import type { WatchListModel } from '../models';
import { OWN_ORDER, sortWatchlistCoins } from '../order';
import { useWatchlistPeriod } from '../period';
import { useWatchlistActions } from '../useWatchlistActions';
import { BookmarkSheet } from './BookmarkSheet';
import { DraggableListWebSocketManager } from './DraggableListWebSocketManager';
import { WatchlistDragGuide } from './WatchlistDragGuide';

const FIGURES_HEIGHT = LayoutConstants.WATCHLIST_TOP_HEADER_HEIGHT;
const SKELETONS = Array.from({ length: 10 }, (_, row) => <CoinItemSkeleton key={row} />);

type Props = {
  /** None while it loads. */
  watchlist?: WatchListModel;
  firstSort: string;
  /** What stands above the column titles, `WATCHLIST_TOP_HEADER_HEIGHT` high. */
  figures: ReactElement;
  isFetching: boolean;
  hasFailed: boolean;
  /** Of somebody else's list: why it could not be loaded. */
  failure?: unknown;
  refresh: () => Promise<unknown>;
  /** On the user's own list: lets them put the coins in order by hand; takes their ids in the new order. */
  onReorder?: (assets: number[]) => void;
};

/** A watchlist's coins with live prices, by a column of the table. The titles stay when the figures scroll away. */
export const WatchlistTable = ({
  watchlist,
  firstSort,
  figures,
  isFetching,
  hasFailed,
  failure,
  refresh,
  onReorder,
}: Props) => {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const { value } = useTranlator();
  const period = useWatchlistPeriod();
  const bookmarks = useWatchlistActions(onReorder && watchlist);
  const { handleOpenModal } = bookmarks;
  const pull = usePullRefresh(refresh);
  const [sort, setSort] = useState(firstSort);
  const [isPinned, setIsPinned] = useState(false);
  const coins = sortWatchlistCoins(watchlist?.coins ?? [], sort, period);
  const titles = (
    <MarketSortHeader sort={sort} sortList={setSort} swayTime={period} hideBuyTitle={Boolean(onReorder)} />
  );

  const renderCoin = (coin: CoinModel, grip?: RowGrip) => (
    <CoinItem
      coin={coin}
      timeKey={period}
      navigation={navigation}
      onOpenBookmarkModal={handleOpenModal}
      enableLogPress
      grip={grip}
    />
  );
  const list = {
    coins,
    isFocused,
    headerHeight: FIGURES_HEIGHT + LayoutConstants.MARKET_LIST_HEADER_HEIGHT,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsPinned(nativeEvent.contentOffset.y >= FIGURES_HEIGHT),
    ListHeaderComponent: (
      <>
        {figures}
        {titles}
      </>
    ),
    ListEmptyComponent: isFetching ? (
      <View>{SKELETONS}</View>
    ) : (
      <Empty
        failure={failure}
        description={hasFailed ? value.watchlist_load_error : undefined}
        tryAgain={hasFailed ? () => void refresh() : undefined}
      />
    ),
    refreshControl: <PullRefreshControl {...pull} />,
  };

  const pinned = isPinned && <View style={styles.pinned}>{titles}</View>;

  return (
    <View style={styles.table}>
      {onReorder ? (
        <WatchlistDragGuide enabled={!isFetching && coins.length > 1} firstRowTop={list.headerHeight}>
          <CoinColumns coins={coins} timeKey={period}>
            <DraggableListWebSocketManager
              {...list}
              itemHeight={LayoutConstants.COIN_ITEM_HEIGHT}
              renderItem={renderCoin}
              onDragEnd={(ordered) => {
                setSort(OWN_ORDER);
                onReorder(ordered.map(({ id }) => id));
              }}
            />
          </CoinColumns>
          {pinned}
        </WatchlistDragGuide>
      ) : (
        <>
          <ListWebSocketManager
            {...list}
            timeKey={period}
            estimatedItemSize={LayoutConstants.COIN_ITEM_HEIGHT}
            renderItem={({ item }) => renderCoin(item)}
          />
          {pinned}
        </>
      )}
      <BookmarkSheet actions={bookmarks} />
    </View>
  );
};

const styles = StyleSheet.create({
  table: { flex: 1 },
  // not below the titles in the list, which lie above their neighbours
  pinned: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1000 },
});
