import { queryOptions, useQuery } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiGetCoinDetailChart, type CoinChartRequest } from './api';

export const getCoinDetailChartQueryOptions = (request: CoinChartRequest) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinDetailChart(request),
    queryFn: () => apiGetCoinDetailChart(request),
    ...keepFor(STALE.MINUTES.THIRTY),
  });

/** The history of a coin, or of one of its figures. Waits for an id and a range. */
export const useCoinDetailChartQuery = (request: CoinChartRequest) =>
  useQuery({ ...getCoinDetailChartQueryOptions(request), enabled: Boolean(request.id && request.range) });
