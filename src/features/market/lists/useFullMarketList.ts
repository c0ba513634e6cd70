import { useEffect } from 'react';

import type { MarketKind } from '@/data/coins/marketKind';
import { useFilterQuery } from '@/data/remoteConfig';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import { useMarketList, useMarketListConfig } from './queries';
import { buildMarketListRequest } from './request';
import { flattenMarketListPages, hasAssets, sortMarketListRows } from './rows';
import { useMarketListState } from './useMarketListState';

/** Everything that the full list of a market shows and does. */
export const useFullMarketList = (kind: MarketKind) => {
  const config = useMarketListConfig(kind);
  const [state, changeState] = useMarketListState(kind, config);
  const request = buildMarketListRequest(config, state);
  const { refetch: refetchConfig } = useFilterQuery();
  const { data, dataUpdatedAt, isFetching, isError, hasNextPage, fetchNextPage, refetch, ...query } = useMarketList(
    kind,
    request,
  );
  const pages = data?.pages ?? [];

  // an order that the app makes itself holds only over the whole list
  const canLoadMore = hasNextPage && !isFetching && !isError;
  const needsAll = request.sort_mode === 'client' && hasAssets(pages.at(-1));
  const pageToAdd = canLoadMore && needsAll ? pages.length + 1 : undefined;
  useEffect(() => {
    if (pageToAdd) void fetchNextPage();
  }, [pageToAdd, fetchNextPage]);

  return {
    config,
    state,
    changeState,
    request,
    /** Undefined until the first page has come. */
    rows: data && sortMarketListRows(request, flattenMarketListPages(pages)),
    updatedAt: dataUpdatedAt,
    isFetching,
    isError,
    isLoadingMore: query.isFetchingNextPage,
    loadMore: () => {
      if (canLoadMore) void fetchNextPage();
    },
    retry: () => void (query.isFetchNextPageError ? fetchNextPage() : refetch()),
    pull: usePullRefresh(() => Promise.allSettled([refetchConfig(), refetch()])),
  };
};
