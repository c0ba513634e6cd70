import { keepFor, STALE } from '@/data/cache/freshness';
import { keepGuestList } from '@/data/cache/keepGuestList';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { useInfiniteQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { useIsSignedIn } from '@/data/session/owner';

import type { HubPage } from '../rows/models';
import { apiGetHotTrends, apiGetMyTrends } from './api';
import { getPostKeys, mergeTrendPages, nextMyTrendsCursor } from './paging';

const shared = {
  select: ({ pages }: { pages: HubPage[] }) => mergeTrendPages(pages),
  ...keepFor(STALE.MINUTES.FIVE),
};

export const useHotTrendsQuery = () =>
  usePagedQuery(
    pagedQueryOptions({
      queryKey: QUERY_KEYS.public.trendsHot(useIsSignedIn()),
      placeholderData: keepGuestList(QUERY_KEYS.public.trendsHot(false)),
      queryFn: ({ pageParam, signal }) => apiGetHotTrends(pageParam, signal),
      getKeys: getPostKeys,
      growsOnTop: true,
      ...shared,
    }),
  );

export const useMyTrendsQuery = () =>
  useInfiniteQuery(
    pagedQueryOptions({
      queryKey: QUERY_KEYS.user.trendsFeed,
      queryFn: ({ pageParam, signal }) => apiGetMyTrends(pageParam, signal),
      firstPage: '',
      getKeys: getPostKeys,
      getNextPage: nextMyTrendsCursor,
      enabled: useIsSignedIn(),
      ...shared,
    }),
  );

export type TrendsQuery = ReturnType<typeof useHotTrendsQuery | typeof useMyTrendsQuery>;
