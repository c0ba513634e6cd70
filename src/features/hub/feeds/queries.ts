import { infiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { useIsSignedIn } from '@/data/session/owner';

import { apiGetHotTrends, apiGetMyTrends } from './api';
import { mergeTrendPages, nextHotTrendsPage, nextMyTrendsCursor } from './paging';

type Options = { enabled: boolean };

const hotTrends = infiniteQueryOptions({
  queryKey: QUERY_KEYS.public.trendsHot,
  queryFn: ({ pageParam, signal }) => apiGetHotTrends(pageParam, signal),
  initialPageParam: 1,
  getNextPageParam: nextHotTrendsPage,
  ...keepFor(STALE.MINUTES.FIVE),
});

const myTrends = infiniteQueryOptions({
  queryKey: QUERY_KEYS.user.trendsFeed,
  queryFn: ({ pageParam, signal }) => apiGetMyTrends(pageParam, signal),
  initialPageParam: '',
  getNextPageParam: nextMyTrendsCursor,
  ...keepFor(STALE.MINUTES.FIVE),
});

export const useHotTrendsQuery = ({ enabled }: Options) => {
  const query = useInfiniteQuery({ ...hotTrends, enabled });
  return withQueryFields(query, { trends: mergeTrendPages(query.data?.pages ?? []) });
};

export const useMyTrendsQuery = ({ enabled }: Options) => {
  const query = useInfiniteQuery({ ...myTrends, enabled: useIsSignedIn() && enabled });
  return withQueryFields(query, { trends: mergeTrendPages(query.data?.pages ?? []) });
};
