import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useFilterQuery } from '@/data/remoteConfig';
import {
  CoinItem,
  type CoinListHandle,
  CoinsEmpty,
  createSortAscDescString,
  ListWebSocketManager,
  MarketSortHeader,
} from '@/features/coins';
import { BookmarkSheet, useWatchlistActions } from '@/features/watchlist';
import { Header } from '@/ui/headers/Header';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import { FlatFooter } from '@/ui/loading/FlatFooter';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import { CategoriesDetailTopHeader } from '../components/CategoriesDetailTopHeader';
import { useCategoryDetailQuery } from '../queries';

const PERIOD = '24h';
const FIGURES_HEIGHT = LayoutConstants.CATEGORY_HEADER_HEIGHT;

/** A category: its figures, then its coins. The column titles stay when the figures scroll away. */
export const CategoriesDetail = () => {
  const navigation = useNavigation<Navigation>();
  const { category } = useRoute<RouteProp<Routes, 'CategoriesDetail'>>().params;
  const isFocused = useIsFocused();
  const { height } = useWindowDimensions();
  const bookmarks = useWatchlistActions();
  const { handleOpenModal } = bookmarks;
  const [sortState, setSortState] = useState('rank');
  const [isPinned, setIsPinned] = useState(false);
  const sortArray = useFilterQuery().data?.market_keys_query?.sort;
  const sort = createSortAscDescString({ sortState, sortCoinTime: PERIOD, sortArray });
  const query = useCategoryDetailQuery({ categoryId: category.id, sort });
  const { lists, detailHeader, isFetching, refetch } = query;
  const pull = usePullRefresh(refetch);
  const list = useRef<CoinListHandle>(null);
  const changeSort = (next: string) => {
    setSortState(next);
    // the first coin of the new order comes right below the titles
    if (isPinned) list.current?.scrollToOffset({ offset: FIGURES_HEIGHT, animated: false });
  };
  const columns = <MarketSortHeader sort={sortState} sortList={changeSort} swayTime={PERIOD} />;

  return (
    <Container>
      <Header navigation={navigation} title={category.fa_name} />
      <View style={styles.list}>
        <ListWebSocketManager
          ref={list}
          coins={lists}
          isFocused={isFocused}
          refreshListDate={query.dataUpdatedAt}
          estimatedItemSize={LayoutConstants.COIN_ITEM_HEIGHT}
          headerHeight={FIGURES_HEIGHT + LayoutConstants.MARKET_LIST_HEADER_HEIGHT}
          renderItem={({ item, index }) => (
            <CoinItem
              coin={item}
              index={index}
              navigation={navigation}
              onOpenBookmarkModal={handleOpenModal}
              enableLogPress
            />
          )}
          onScroll={({ nativeEvent }) => setIsPinned(nativeEvent.contentOffset.y >= FIGURES_HEIGHT)}
          onEndReached={() => {
            if (query.hasNextPage && !isFetching) void query.fetchNextPage();
          }}
          onEndReachedThreshold={1}
          // room to stay below the figures while another order loads
          contentContainerStyle={lists.length === 0 && isFetching && { minHeight: height + FIGURES_HEIGHT }}
          refreshControl={<PullRefreshControl {...pull} />}
          ListHeaderComponent={
            <>
              <CategoriesDetailTopHeader
                detailHeader={detailHeader}
                loading={!detailHeader && isFetching}
                onOpenCoin={(idOrSlug) => navigation.navigate('CoinDetail', { idOrSlug })}
              />
              {columns}
            </>
          }
          ListEmptyComponent={
            <CoinsEmpty isLoading={isFetching} isError={query.isError} onRetry={() => void refetch()} />
          }
          ListFooterComponent={<FlatFooter length={lists.length} fetching={query.isFetchingNextPage} />}
        />
        {isPinned && <View style={styles.pinned}>{columns}</View>}
      </View>
      <BookmarkSheet actions={bookmarks} />
    </Container>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  // not below the titles in the list, which lie above their neighbours
  pinned: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1000 },
});
