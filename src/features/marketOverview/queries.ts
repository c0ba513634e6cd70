import { queryOptions } from '@tanstack/react-query';

import { figures, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { getWatchlistCoinIds } from '@/data/coins/watchedCoins';
import { getMarketHeaderBaseQueryOptions, getPagedRowKey, mergePages } from '@/features/coins';
import { useDefaultWatchlist } from '@/features/watchlist';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import { apiGetDominanceAltSeason, apiGetDominanceChart, apiGetDominanceList, apiGetNetworkFees } from './api';
import { DominanceListType } from './lists';
import { normalizeDominanceCoins } from './models';

/** The market's figures: those of the last visit first, then renewed, like the prices beside them. */
export const useHomeMarketSummary = (enabled: boolean) =>
  useQuery({ ...getMarketHeaderBaseQueryOptions(), staleTime: STALE.MINUTES.ONE, enabled });

const halfAnHour = {
  staleTime: STALE.MINUTES.THIRTY,
  gcTime: STALE.MINUTES.THIRTY,
  ...figures,
} as const;

const seasonOptions = queryOptions({
  queryKey: QUERY_KEYS.market.dominanceAltSeason,
  queryFn: apiGetDominanceAltSeason,
  ...halfAnHour,
});

const feesOptions = queryOptions({
  queryKey: QUERY_KEYS.market.dominanceListPreview(DominanceListType.NetworkFeeType),
  queryFn: apiGetNetworkFees,
  ...halfAnHour,
});

/** What the summary tab shows, each part by itself, and one refresh for all. */
export const useDominanceSummary = (enabled: boolean) => {
  const header = useHomeMarketSummary(enabled);
  const season = useQuery({ ...seasonOptions, enabled });
  const fees = useQuery({ ...feesOptions, enabled });
  const pull = usePullRefresh(() => Promise.all([header.refetch(), season.refetch(), fees.refetch()]));
  return { header, season, fees, pull };
};

const getDominanceListInfiniteQueryOptions = (listType: number) =>
  pagedQueryOptions({
    queryKey: QUERY_KEYS.market.dominanceList(listType),
    queryFn: ({ pageParam, signal }) => apiGetDominanceList({ listType, page: pageParam, signal }),
    getKeys: (page) => page.map(getPagedRowKey),
    ...halfAnHour,
  });

/** One of the overview's lists of coins, marked where the user watches them. */
export const useDominanceListQuery = (listType: number, enabled = true) => {
  const query = usePagedQuery({ ...getDominanceListInfiniteQueryOptions(listType), enabled });
  const watchedIds = getWatchlistCoinIds(useDefaultWatchlist().data?.data);
  return withQueryFields(query, { list: normalizeDominanceCoins(mergePages(query.data?.pages ?? []), watchedIds) });
};

export const getDominanceChartQueryOptions = (chart: { apiType: string; range: string }) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.dominanceChart(chart),
    queryFn: () => apiGetDominanceChart(chart),
    ...halfAnHour,
  });
