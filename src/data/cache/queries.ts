import {
  type InfiniteData,
  type QueryKey,
  useInfiniteQuery as useCachedPages,
  type UseInfiniteQueryOptions,
  useQuery as useCached,
  type UseQueryOptions,
} from '@tanstack/react-query';

import { fetchAgain } from './renewQuietly';
import { useWhenStale } from './useWhenStale';

const useUntilLoaded = (queryKey: QueryKey) =>
  useWhenStale({
    queryKey,
    renew: (query, isQuiet) => {
      const isMissing = query.state.data === undefined || query.meta?.isFigure;
      if (query.state.status === 'error' && isMissing) void fetchAgain(query, isQuiet);
    },
  });

/** The library's hook; what could not be loaded at all is asked for again while its page is seen, until it has come. */
export const useQuery = <Reply, Data = Reply, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Reply, Error, Data, Key>,
) => {
  useUntilLoaded(options.queryKey);
  return useCached(options);
};

/** Likewise, and `figures` that the library has renewed in vain. Most lists take `usePagedQuery`, which renews them itself. */
export const useInfiniteQuery = <Page, Data = InfiniteData<Page>, Param = unknown>(
  options: UseInfiniteQueryOptions<Page, Error, Data, QueryKey, Param>,
) => {
  useUntilLoaded(options.queryKey);
  return useCachedPages(options);
};
