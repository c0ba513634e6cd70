import { useEffect } from 'react';

import type { MarketKind } from '@/data/coins/marketKind';

import { useMarketList, useMarketListConfig } from './queries';
import { buildMarketListRequest } from './request';
import { flattenMarketListPages, sortMarketListRows } from './rows';
import { useMarketListState } from './useMarketListState';

/** The full list of a market as the user has set it. */
export const useFullMarketList = (kind: MarketKind) => {
  const config = useMarketListConfig(kind);
  const [state, changeState] = useMarketListState(kind, config);
  const request = buildMarketListRequest(config, state);
  const query = useMarketList(kind, request);
  const { data, isFetching, isFetchNextPageError, hasNextPage, fetchNextPage } = query;
  const pages = data?.pages ?? [];

  // an order that the app makes itself holds only over the whole list
  const needsAll = request.sort_mode === 'client';
  const pageToAdd = needsAll && hasNextPage && !isFetching && !isFetchNextPageError ? pages.length + 1 : undefined;
  useEffect(() => {
    if (pageToAdd) void fetchNextPage({ cancelRefetch: false });
  }, [pageToAdd, fetchNextPage]);

  return {
    config,
    state,
    changeState,
    request,
    query,
    rows: sortMarketListRows(request, flattenMarketListPages(pages), kind),
  };
};
