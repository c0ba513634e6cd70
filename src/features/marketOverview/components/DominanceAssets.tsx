import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ListWebSocketManager } from '@/features/coinLists';
import { CoinItem, HomeMarketRowSkeleton, HomeMarketTableHeader, useSwipeContext } from '@/features/coins';
import { BookmarkSheet, useWatchlistActions } from '@/features/watchlist';
import { useIsAppActive } from '@/platform/useIsAppActive';
import { ViewAllButton } from '@/ui/controls/ViewAllButton';
import { LayoutConstants } from '@/ui/layout/constants';
import type { Navigation } from '@/ui/navigation/routes';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { RetryLine } from '@/ui/states/RetryLine';
import { usePullRefresh } from '@/ui/states/usePullRefresh';
import { Text } from '@/ui/text/Text';

import { type AssetFilter, dominanceAssetFilters } from '../lists';
import { useDominanceListQuery } from '../queries';
import { Chips } from './Chips';
import { ExplainedTitle } from './ExplainedTitle';

const SHOWN = 5;

type Props = { navigation: Navigation; enabled: boolean };

/** The tops of the lists that people look through: trends, winners, losers, newcomers and peaks. */
export const DominanceAssets = ({ navigation, enabled }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { resetSwipe } = useSwipeContext();
  const bookmarks = useWatchlistActions();
  const { handleOpenModal } = bookmarks;
  const [filter, setFilter] = useState<AssetFilter>(dominanceAssetFilters[0]);
  const isActive = useIsAppActive() && enabled;
  const query = useDominanceListQuery(filter.type, isActive);
  const { list, isPending, isError, isFetching, dataUpdatedAt, refetch } = query;
  const pull = usePullRefresh(async () => {
    resetSwipe();
    if (isActive && !isFetching) await refetch();
  });
  const title = value[`${filter.texts}_title`];

  useEffect(() => (isActive ? resetSwipe : undefined), [isActive, resetSwipe]);

  const renderEmpty = () => {
    if (isError) return null;
    if (isPending) return Array.from({ length: SHOWN }, (_, row) => <HomeMarketRowSkeleton key={row} kind="crypto" />);
    return (
      <Text size={13} style={[styles.empty, { color: color.COLOR_TEXT_200 }]}>
        {value.home_market_empty}
      </Text>
    );
  };

  return (
    <View style={styles.page}>
      <Chips
        options={dominanceAssetFilters}
        getLabel={({ label }) => value[label]}
        selected={filter}
        onSelect={(next) => {
          resetSwipe();
          setFilter(next);
        }}
      />
      <View style={styles.title}>
        <ExplainedTitle key={filter.type} title={title} description={value[`${filter.texts}_desc`]} />
      </View>
      <HomeMarketTableHeader timeKey="24h" />
      <ListWebSocketManager
        key={filter.type}
        coins={list.slice(0, SHOWN)}
        marketKind="crypto"
        isFocused={isActive}
        refreshListDate={dataUpdatedAt}
        estimatedItemSize={LayoutConstants.COIN_ITEM_HEIGHT}
        renderItem={({ item, index }) => (
          <CoinItem
            coin={item}
            index={index}
            marketKind="crypto"
            timeKey="24h"
            navigation={navigation}
            onOpenBookmarkModal={handleOpenModal}
          />
        )}
        onScrollBeginDrag={resetSwipe}
        refreshControl={<PullRefreshControl {...pull} />}
        ListEmptyComponent={<View>{renderEmpty()}</View>}
        ListFooterComponent={
          <View style={styles.footer}>
            {isError && (
              <RetryLine
                message={value.home_market_list_error}
                disabled={isFetching || !isActive}
                onPress={() => void refetch()}
              />
            )}
            <ViewAllButton
              label={value.dominance_assets_view_all}
              onPress={() => navigation.navigate('DominanceAllCoins', { listType: filter.type, title })}
            />
          </View>
        }
      />
      <BookmarkSheet actions={bookmarks} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { paddingHorizontal: 16 },
  empty: { textAlign: 'center', padding: 32 },
  footer: { padding: 16, gap: 4 },
});
