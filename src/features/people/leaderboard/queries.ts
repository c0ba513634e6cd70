import { useInfiniteQuery } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { dedupeById, pageAddsNewKeys } from '@/data/cache/paging';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiGetLeaderboard, type Period } from './api';

/** The users in the server's order. */
export const useLeaderboardQuery = (period: Period) =>
  useInfiniteQuery({
    queryKey: QUERY_KEYS.public.leaderboard(period),
    queryFn: ({ pageParam, signal }) => apiGetLeaderboard(period, pageParam, signal),
    initialPageParam: 1,
    getNextPageParam: (page, pages, number) =>
      page.length && pageAddsNewKeys(page, pages.slice(0, -1)) ? number + 1 : undefined,
    select: ({ pages }) => dedupeById(pages.flat()),
    ...keepFor(STALE.MINUTES.FIVE),
  });
