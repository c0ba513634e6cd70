import type { FetchInfiniteQueryOptions, QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/**
 * Renews a paged list with one request: the later pages go when it has succeeded, and come again as the list is read.
 * Never fails; the query tells.
 */
export const refetchFirstPage = async (queryKey: QueryKey) => {
  const query = queryClient.getQueryCache().find({ queryKey });
  if (!query) return;
  await queryClient.cancelQueries({ queryKey, exact: true });
  const options = query.options as FetchInfiniteQueryOptions;
  await queryClient.infiniteQuery({ ...options, queryKey, pages: 1, staleTime: 0 }).catch(() => {});
};
