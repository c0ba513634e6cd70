import { queryOptions, useQuery } from '@tanstack/react-query';

import { STALE } from '@/data/cache/freshness';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiGetStickyBanner } from './api';

const STICKY_BANNER_STALE_TIME = STALE.HOURS.FOUR;
const SHORTEST_WAIT = 1000;

type Fetched = { dataUpdatedAt: number; errorUpdatedAt: number };

/** Until the last reply, good or bad, is four hours old. */
export const getStickyBannerWait = ({ dataUpdatedAt, errorUpdatedAt }: Fetched, now = Date.now()) => {
  const fetchedAt = Math.max(dataUpdatedAt, errorUpdatedAt);
  if (!fetchedAt) return STICKY_BANNER_STALE_TIME;
  return Math.max(SHORTEST_WAIT, fetchedAt + STICKY_BANNER_STALE_TIME - now);
};

export const getStickyBannerQueryOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.app.stickyBanner,
    queryFn: apiGetStickyBanner,
    staleTime: STICKY_BANNER_STALE_TIME,
    gcTime: STICKY_BANNER_STALE_TIME,
    refetchInterval: ({ state }) => getStickyBannerWait(state),
  });

export const useStickyBannerQuery = () => useQuery(getStickyBannerQueryOptions());
