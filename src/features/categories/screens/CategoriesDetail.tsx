/*
 * Shows one category as a single scrolling list: figures first, then column titles, then coins.
 * The category arrives whole in the route's parameters, so the title needs no request, while its
 * id and the chosen order drive the query. Choosing a column changes the sort string, which is
 * part of the query key and so fetches the coins in the new order. The scroll offset decides
 * whether a second copy of the titles lies fixed over the list.
 */
import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useFilterQuery } from '@/data/remoteConfig';
import { type CoinListHandle, ListWebSocketManager } from '@/features/coinLists';
import { CoinItem, CoinItemSkeleton, createSortAscDescString, MarketSortHeader } from '@/features/coins';
import { BookmarkSheet, useWatchlistActions } from '@/features/watchlist';
import { Header } from '@/ui/headers/Header';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { usePagedList } from '@/ui/states/usePagedList';

import { CategoriesDetailTopHeader } from '../components/CategoriesDetailTopHeader';
import { useCategoryDetailQuery } from '../queries';

/**
 * Goes into both the sort string and the column titles, which must work with the same span.
 */
const PERIOD = '24h';
/**
 * Serves as the offset at which the titles become pinned, as the target after a change of order
 * and as part of the list's header height. The figures must really take up this height, or the
 * fixed titles would appear too early or too late.
 */
const FIGURES_HEIGHT = LayoutConstants.CATEGORY_HEADER_HEIGHT;

/** A category: its figures, then its coins. The column titles stay when the figures scroll away. */
export const CategoriesDetail = () => {
  const navigation = useNavigation<Navigation>();
  const { category } = useRoute<RouteProp<Routes, 'CategoriesDetail'>>().params;
  const isFocused = useIsFocused();
  const { language, value } = useTranlator();
  const bookmarks = useWatchlistActions();
  const { handleOpenModal } = bookmarks;
  const [sortState, setSortState] = useState('rank');
  // Scrolling sets this again and again, but React skips the update while the boolean stays the
  // same, so the screen renders anew just when the threshold is crossed.
  const [isPinned, setIsPinned] = useState(false);
  // Undefined until the remote configuration is there. The sort string is built on every render,
  // so it follows once the configuration arrives.
  const sortArray = useFilterQuery().data?.market_keys_query?.sort;
  const sort = createSortAscDescString({ sortState, sortCoinTime: PERIOD, sortArray });
  const query = useCategoryDetailQuery({ categoryId: category.id, sort });
  const { lists, detailHeader } = query;
  // The length is that of the coins on show, so it drops to 0 while a new order loads, even though
  // the figures above are still there.
  const paging = usePagedList({
    query,
    length: lists.length,
    placeholder: <CoinItemSkeleton />,
    placeholderHeight: LayoutConstants.COIN_ITEM_HEIGHT,
    errorText: value.home_market_list_error,
    isOfOneThing: true,
    isActive: isFocused,
  });
  const list = useRef<CoinListHandle>(null);
  // Pinning includes the exact offset FIGURES_HEIGHT, so the titles stay fixed after this jump.
  // When they aren't pinned the offset is left alone, since the figures are still in view and
  // would be pushed out of it.
  const changeSort = (next: string) => {
    setSortState(next);
    // the first coin of the new order comes right below the titles
    if (isPinned) list.current?.scrollToOffset({ offset: FIGURES_HEIGHT, animated: false });
  };
  // The same element is placed in the list's header and in the fixed overlay. Both copies get the
  // same sort and handler, so the overlay can cover the other without a visible difference, but
  // each is mounted separately and shares no internal state.
  const columns = <MarketSortHeader sort={sortState} sortList={changeSort} swayTime={PERIOD} />;

  return (
    <Container>
      <Header navigation={navigation} title={getLocalizedLabel(category, language)} />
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
          ListHeaderComponent={
            <>
              <CategoriesDetailTopHeader
                detailHeader={detailHeader}
                loading={!detailHeader && query.isFetching}
                onOpenCoin={(idOrSlug) => navigation.navigate('CoinDetail', { idOrSlug })}
              />
              {columns}
            </>
          }
          {...paging}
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
