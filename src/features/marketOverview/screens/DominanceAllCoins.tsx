import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { CoinItem, CoinsEmpty, ListWebSocketManager, MarketSortHeader } from '@/features/coins';
import { BookmarkSheet, useWatchlistActions } from '@/features/watchlist';
import { Header } from '@/ui/headers/Header';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import { FlatFooter } from '@/ui/loading/FlatFooter';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import { useDominanceListQuery } from '../queries';

/** One of the overview's lists to its end, in the server's order. */
export const DominanceAllCoins = () => {
  const navigation = useNavigation<Navigation>();
  const { listType, title } = useRoute<RouteProp<Routes, 'DominanceAllCoins'>>().params;
  const isFocused = useIsFocused();
  const bookmarks = useWatchlistActions();
  const { handleOpenModal } = bookmarks;
  const query = useDominanceListQuery(listType);
  const { list, isFetching, refetch } = query;
  const pull = usePullRefresh(refetch);

  // such lists change by the minute: every visit renews them
  useEffect(() => {
    if (isFocused) void refetch({ cancelRefetch: false });
  }, [isFocused, refetch]);

  return (
    <Container>
      <Header navigation={navigation} title={title} />
      <MarketSortHeader sort="" swayTime="24h" />
      <ListWebSocketManager
        coins={list}
        isFocused={isFocused}
        refreshListDate={query.dataUpdatedAt}
        estimatedItemSize={LayoutConstants.COIN_ITEM_HEIGHT}
        renderItem={({ item, index }) => (
          <CoinItem
            coin={item}
            index={index}
            navigation={navigation}
            onOpenBookmarkModal={handleOpenModal}
            enableLogPress
          />
        )}
        onEndReached={() => {
          if (isFocused && query.hasNextPage && !isFetching) void query.fetchNextPage({ cancelRefetch: false });
        }}
        onEndReachedThreshold={0.5}
        refreshControl={<PullRefreshControl {...pull} />}
        ListEmptyComponent={
          <CoinsEmpty isLoading={isFetching} isError={query.isError} onRetry={() => void refetch()} />
        }
        ListFooterComponent={<FlatFooter length={list.length} fetching={query.isFetchingNextPage} />}
      />
      <BookmarkSheet actions={bookmarks} />
    </Container>
  );
};
