import { queryOptions, useQuery } from '@tanstack/react-query';

import { STALE } from '@/data/cache/freshness';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiGetCoinDetailChart, type CoinChartRequest } from './api';

export const getCoinDetailChartQueryOptions = (request: CoinChartRequest) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinDetailChart(request),
    queryFn: () => apiGetCoinDetailChart(request),
    staleTime: STALE.MINUTES.THIRTY,
    gcTime: STALE.MINUTES.THIRTY,
    refetchOnMount: false,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
    retry: false,
  });

/** The history of a coin, or of one of its figures. Waits for an id and a range. */
export const useCoinDetailChartQuery = (request: CoinChartRequest) =>
  useQuery({ ...getCoinDetailChartQueryOptions(request), enabled: Boolean(request.id && request.range) });
