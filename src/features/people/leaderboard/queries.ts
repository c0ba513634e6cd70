import { keepFor, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeById, getIds } from '@/data/cache/paging';
import { useInfiniteQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiGetLeaderboard, type Period } from './api';

/** The users in the server's order. */
export const useLeaderboardQuery = (period: Period) =>
  useInfiniteQuery(
    pagedQueryOptions({
      queryKey: QUERY_KEYS.public.leaderboard(period),
      queryFn: ({ pageParam, signal }) => apiGetLeaderboard(period, pageParam, signal),
      getKeys: getIds,
      select: ({ pages }) => dedupeById(pages.flat()),
      ...keepFor(STALE.MINUTES.FIVE),
    }),
  );
