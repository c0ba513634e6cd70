import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useTranlator } from '@/core/language/language';
import { ListWebSocketManager } from '@/features/coinLists';
import { CoinItem, CoinItemSkeleton, MarketSortHeader } from '@/features/coins';
import { BookmarkSheet, useWatchlistActions } from '@/features/watchlist';
import { Header } from '@/ui/headers/Header';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { usePagedList } from '@/ui/states/usePagedList';

import { useDominanceListQuery } from '../queries';

/** One of the overview's lists to its end, in the server's order. */
export const DominanceAllCoins = () => {
  const navigation = useNavigation<Navigation>();
  const { listType, title } = useRoute<RouteProp<Routes, 'DominanceAllCoins'>>().params;
  const isFocused = useIsFocused();
  const { value } = useTranlator();
  const bookmarks = useWatchlistActions();
  const { handleOpenModal } = bookmarks;
  const query = useDominanceListQuery(listType);
  const { list, renew } = query;
  const paging = usePagedList({
    query,
    length: list.length,
    placeholder: <CoinItemSkeleton />,
    placeholderHeight: LayoutConstants.COIN_ITEM_HEIGHT,
    errorText: value.home_market_list_error,
    isActive: isFocused,
  });

  // such lists change by the minute: every visit renews them
  const renewInSight = useEffectEvent(renew);
  useEffect(() => {
    if (isFocused) void renewInSight();
  }, [isFocused]);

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
        {...paging}
      />
      <BookmarkSheet actions={bookmarks} />
    </Container>
  );
};
