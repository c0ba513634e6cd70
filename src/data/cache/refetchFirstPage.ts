import type { FetchInfiniteQueryOptions, QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/**
 * Renews the first page of a list, or the first few: the later ones go when that has succeeded, and come again as the
 * list is read. Never fails; the query tells.
 */
export const refetchFirstPage = async (queryKey: QueryKey, pages = 1) => {
  const query = queryClient.getQueryCache().find({ queryKey });
  if (!query) return;
  await queryClient.cancelQueries({ queryKey, exact: true });
  const options = query.options as FetchInfiniteQueryOptions;
  await queryClient.infiniteQuery({ ...options, queryKey, pages, staleTime: 0 }).catch(() => {});
};
