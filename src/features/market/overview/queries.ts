import { queryOptions, useQuery } from '@tanstack/react-query';

import { getMarketHeaderBaseQueryOptions } from '../header/queries';

/** The market's figures for a page that always wants the newest: those of the last visit first, then renewed. */
export const getHomeMarketSummaryOptions = (enabled: boolean) =>
  queryOptions({
    ...getMarketHeaderBaseQueryOptions(),
    enabled,
    initialDataUpdatedAt: 0,
    refetchOnMount: true,
    refetchOnWindowFocus: true,
    refetchOnReconnect: true,
  });

export const useHomeMarketSummary = (enabled: boolean) => useQuery(getHomeMarketSummaryOptions(enabled));
