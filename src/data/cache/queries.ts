import {
  type InfiniteData,
  type QueryKey,
  useInfiniteQuery as useCachedPages,
  type UseInfiniteQueryOptions,
  useQuery as useCached,
  type UseQueryOptions,
} from '@tanstack/react-query';

import { fetchQuietly } from './renewQuietly';
import { useWhenStale } from './useWhenStale';

type Shown = { errorUpdateCount: number; refetch: (options: { cancelRefetch: boolean }) => Promise<unknown> };

const useUntilLoaded = (queryKey: QueryKey, { errorUpdateCount, refetch }: Shown) =>
  useWhenStale({
    queryKey,
    errorUpdateCount,
    renew: (query, isQuiet) => {
      if (query.state.status !== 'error' || query.state.data !== undefined) return undefined;
      return isQuiet ? fetchQuietly(query) : refetch({ cancelRefetch: false });
    },
  });

/** The library's hook; what could not be loaded at all is asked for again while its page is seen, until it has come. */
export const useQuery = <Reply, Data = Reply, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Reply, Error, Data, Key>,
) => {
  const query = useCached(options);
  useUntilLoaded(options.queryKey, query);
  return query;
};

/** Likewise. Most lists take `usePagedQuery`, which also renews them. */
export const useInfiniteQuery = <Page, Data = InfiniteData<Page>, Param = unknown>(
  options: UseInfiniteQueryOptions<Page, Error, Data, QueryKey, Param>,
) => {
  const query = useCachedPages(options);
  useUntilLoaded(options.queryKey, query);
  return query;
};
