import { useInfiniteQuery } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { useIsSignedIn } from '@/data/session/owner';

import { apiGetHotTrends, apiGetMyTrends } from './api';
import { getPostKeys, mergeTrendPages, nextMyTrendsCursor } from './paging';

export const useHotTrendsQuery = () => {
  const query = useInfiniteQuery(
    pagedQueryOptions({
      queryKey: QUERY_KEYS.public.trendsHot,
      queryFn: ({ pageParam, signal }) => apiGetHotTrends(pageParam, signal),
      getKeys: getPostKeys,
      ...keepFor(STALE.MINUTES.FIVE),
    }),
  );
  return withQueryFields(query, { trends: mergeTrendPages(query.data?.pages ?? []) });
};

export const useMyTrendsQuery = () => {
  const query = useInfiniteQuery(
    pagedQueryOptions({
      queryKey: QUERY_KEYS.user.trendsFeed,
      queryFn: ({ pageParam, signal }) => apiGetMyTrends(pageParam, signal),
      firstPage: '',
      getKeys: getPostKeys,
      getNextPage: nextMyTrendsCursor,
      enabled: useIsSignedIn(),
      ...keepFor(STALE.MINUTES.FIVE),
    }),
  );
  return withQueryFields(query, { trends: mergeTrendPages(query.data?.pages ?? []) });
};

export type TrendsQuery = ReturnType<typeof useHotTrendsQuery | typeof useMyTrendsQuery>;
