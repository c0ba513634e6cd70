/*
 * Shows the full list of the market named by the route. useFullMarketList supplies the
 * configuration, state, request and rows; the quick filters, the toolbar and the table header hand
 * back functions that make the next state from the current one. A new state leads to a new
 * request, and an effect that watches the request returns the list to its top. Loading, empty and
 * error states come from usePagedList and are spread onto the list.
 */
import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useFilterQuery } from '@/data/remoteConfig';
import { type CoinListHandle, ListWebSocketManager } from '@/features/coinLists';
import { CoinItem, HomeMarketRowSkeleton, useSwipeContext } from '@/features/coins';
import { BookmarkSheet, useWatchlistActions } from '@/features/watchlist';
import { MarketListQuickFilters } from '@/ui/controls/MarketListQuickFilters';
import { Header } from '@/ui/headers/Header';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';
import { usePagedList } from '@/ui/states/usePagedList';

import { MarketListTableHeader } from '../components/MarketListTableHeader';
import { MarketListToolbar } from '../components/MarketListToolbar';
import { getRowChangePeriod } from '../listState';
import { applyQuickFilter, clearFilters, getActiveQuickFilterId, getQuickFilterChips } from '../quickFilters';
import { useFullMarketList } from '../useFullMarketList';

/** The full list of coins, of gold or of currencies. */
export const HomeMarketList = () => {
  const navigation = useNavigation<Navigation>();
  const { kind } = useRoute<RouteProp<Routes, 'HomeMarketList'>>().params;
  const isFocused = useIsFocused();
  const { value } = useTranlator();
  const { height } = useWindowDimensions();
  const { resetSwipe } = useSwipeContext();
  const bookmarks = useWatchlistActions();
  const { handleOpenModal } = bookmarks;
  const { config, state, changeState, request, query, rows } = useFullMarketList(kind);
  const { refetch: refetchConfig } = useFilterQuery();
  const period = getRowChangePeriod(config, state);
  // Null until the list is mounted, hence the optional calls below.
  const list = useRef<CoinListHandle>(null);
  const unfiltered = clearFilters(config, state);
  // Compares counts of values, so those that clearing keeps do not pass for filters: with two
  // values of which one survives, 1 < 2 means filtered.
  const isFiltered = Object.keys(unfiltered.values).length < Object.keys(state.values).length;
  // An empty list offers a reset only if filters are set; otherwise the plain text has to do. The
  // reset works on the current state at the time of the press. Promise.allSettled lets a refresh
  // finish even if one of the two fetches fails.
  const paging = usePagedList({
    query,
    length: rows.length,
    placeholder: <HomeMarketRowSkeleton kind={kind} />,
    placeholderHeight: LayoutConstants.COIN_ITEM_HEIGHT,
    errorText: value.home_market_list_error,
    emptyText: value.home_market_empty,
    whenEmpty: isFiltered ? (
      <Empty
        showIcon
        description={value.home_market_empty}
        buttonText={value.market_list_filters_reset}
        tryAgain={() => changeState((current) => clearFilters(config, current))}
      />
    ) : undefined,
    refresh: () => Promise.allSettled([refetchConfig(), query.refetch()]),
    isActive: isFocused,
  });

  // rows in another order or of another filter, also one chosen on the filter page, are read from the first one
  const selection = JSON.stringify(request);
  // Remembers the request last handled, as text, so that a new object with the same content does
  // not move the list.
  const shownSelection = useRef(selection);
  useEffect(() => {
    // Equal on the first run, so mounting neither resets swipes nor scrolls.
    if (shownSelection.current === selection) return;
    shownSelection.current = selection;
    // Swipes are reset before the rows change places, and the jump is not animated, as the old
    // position means nothing in the new order.
    resetSwipe();
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [selection, resetSwipe]);
  // Hands resetSwipe over as the cleanup, so it runs when the screen unmounts.
  useEffect(() => resetSwipe, [resetSwipe]);

  /** The same choice again leads back to the first row as well. */
  const choose: typeof changeState = (getNext) => {
    changeState(getNext);
    // The effect above returns early when the request is unchanged, so this call covers that case.
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };

  // One period goes to the header, the rows and the list, which keeps the column title and the
  // changes shown in step. The draw distance is 4/3 of the window: 1200 for a height of 900. The
  // paging props are spread last and would win over props of the same name. The filter page
  // receives only the kind; its choices come back through the shared state and reach the effect
  // above as a changed request.
  return (
    <Container>
      <Header navigation={navigation} title={value[`market_list_title_${kind}`]} />
      <MarketListQuickFilters
        filters={getQuickFilterChips(config)}
        activeId={getActiveQuickFilterId(config, state)}
        onSelect={(id) => choose((current) => applyQuickFilter(config, current, id))}
      />
      <MarketListToolbar
        config={config}
        state={state}
        onChange={choose}
        onPressAdvanced={() => navigation.navigate('MarketListFilters', { kind })}
      />
      <MarketListTableHeader config={config} state={state} timeKey={period} kind={kind} onChange={choose} />
      <ListWebSocketManager
        ref={list}
        coins={rows}
        marketKind={kind}
        timeKey={period}
        isFocused={isFocused}
        refreshListDate={query.dataUpdatedAt}
        estimatedItemSize={LayoutConstants.COIN_ITEM_HEIGHT}
        drawDistance={(4 / 3) * height}
        extraData={period}
        renderItem={({ item, index }) => (
          <CoinItem
            coin={item}
            index={index}
            marketKind={kind}
            timeKey={period}
            navigation={navigation}
            onOpenBookmarkModal={handleOpenModal}
          />
        )}
        onScrollBeginDrag={resetSwipe}
        {...paging}
      />
      <BookmarkSheet actions={bookmarks} />
    </Container>
  );
};
