import { queryOptions, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { getCurrentAppSettings } from '@/core/settings/appSettings';
import { figures, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import type { Numeric } from '@/data/coins/numeric';

import { apiGetCoinDetailChart, type CoinChartRequest } from './api';
import { findFrameIndex, frames } from './frames';

export const getCoinDetailChartQueryOptions = (request: CoinChartRequest) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinDetailChart(request),
    queryFn: () => apiGetCoinDetailChart(request),
    staleTime: STALE.MINUTES.THIRTY,
    gcTime: STALE.MINUTES.THIRTY,
    ...figures,
  });

/** The history of a coin, or of one of its figures. Waits for an id and a range. */
export const useCoinDetailChartQuery = (request: CoinChartRequest) =>
  useQuery({ ...getCoinDetailChartQueryOptions(request), enabled: Boolean(request.id && request.range) });

/** Asks for what a coin's chart will open with while the coin itself is still on its way. A slug names no chart. */
export const usePrefetchCoinChart = (idOrSlug: Numeric) => {
  const queryClient = useQueryClient();
  useEffect(() => {
    if (typeof idOrSlug !== 'number' || !idOrSlug) return;
    const { range } = frames[findFrameIndex(getCurrentAppSettings().settingCharts[idOrSlug]?.range)]!;
    void queryClient.prefetchQuery(getCoinDetailChartQueryOptions({ id: idOrSlug, range }));
  }, [queryClient, idOrSlug]);
};
