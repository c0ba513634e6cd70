import { useEffect } from 'react';

import { useTranlator } from '@/core/language/language';
import type { MarketKind } from '@/data/coins/marketKind';
import { useFilterQuery } from '@/data/remoteConfig';
import { usePullRefresh } from '@/ui/states/usePullRefresh';
import { useFailureToast } from '@/ui/toast/useFailureToast';

import { useMarketList, useMarketListConfig } from './queries';
import { buildMarketListRequest } from './request';
import { flattenMarketListPages, hasAssets, sortMarketListRows } from './rows';
import { useMarketListState } from './useMarketListState';

/** Everything that the full list of a market shows and does. */
export const useFullMarketList = (kind: MarketKind) => {
  const message = useTranlator().value.home_market_list_error;
  const config = useMarketListConfig(kind);
  const [state, changeState] = useMarketListState(kind, config);
  const request = buildMarketListRequest(config, state);
  const { refetch: refetchConfig } = useFilterQuery();
  const query = useMarketList(kind, request);
  const { data, isFetching, isError, hasNextPage, fetchNextPage, refetch } = query;
  const pages = data?.pages ?? [];

  // an order that the app makes itself holds only over the whole list
  const canLoadMore = hasNextPage && !isFetching && !isError;
  const needsAll = request.sort_mode === 'client' && hasAssets(pages.at(-1));
  const pageToAdd = canLoadMore && needsAll ? pages.length + 1 : undefined;
  useEffect(() => {
    if (pageToAdd) void fetchNextPage();
  }, [pageToAdd, fetchNextPage]);

  // the footer that tells of it may be far below
  const hasFailedRefresh = pages.length > 0 && isError && !isFetching && !query.isFetchNextPageError;
  useFailureToast({ failedAt: hasFailedRefresh ? query.errorUpdatedAt : 0, message, type: 'warning' });

  return {
    config,
    state,
    changeState,
    request,
    /** Undefined until the first page has come. */
    rows: data && sortMarketListRows(request, flattenMarketListPages(pages)),
    updatedAt: query.dataUpdatedAt,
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
