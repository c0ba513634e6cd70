import type { FetchInfiniteQueryOptions, QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/**
 * Renews a list from its first page on, until `isEnough`: the later ones go when that has succeeded, and come again as the
 * list is read. Never fails; the query tells.
 */
export const refetchFirstPage = async <Page>(queryKey: QueryKey, isEnough = (_pages: Page[]) => true) => {
  const query = queryClient.getQueryCache().find({ queryKey });
  if (!query) return;
  await queryClient.cancelQueries({ queryKey, exact: true });
  const options = query.options as FetchInfiniteQueryOptions<Page>;
  const renewal: typeof options = {
    ...options,
    queryKey,
    staleTime: 0,
    pages: Infinity,
    getNextPageParam: (...loaded) => (isEnough(loaded[1]) ? undefined : options.getNextPageParam?.(...loaded)),
  };
  await queryClient.infiniteQuery(renewal).catch(() => {});
  // the query keeps those of its last fetch
  query.setOptions(options as typeof query.options);
};
