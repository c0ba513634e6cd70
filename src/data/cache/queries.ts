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

type Options = Pick<UseQueryOptions, 'queryKey' | 'meta'> & { placeholderData?: unknown };

/**
 * Asks again for what could not be loaded or renewed, but quietly only for what is missing and for `figures`; with
 * `renewsOld` for old ones, too.
 */
const useRenewal = ({ queryKey, meta, placeholderData }: Options, renewsOld = false) =>
  useWhenStale({
    queryKey,
    renew: (query, isQuiet) => {
      const { status, data, dataUpdatedAt, isInvalidated } = query.state;
      // a guest's copy and the record with which a page was opened only stand in
      const isMissing = data === undefined || (placeholderData && dataUpdatedAt === 0);
      const isUrgent = isMissing || meta?.isFigure;
      const isLost = status === 'error' && (isUrgent || (isInvalidated && !isQuiet));
      if (isLost || (renewsOld && meta?.isFigure)) void fetchAgain(query, isQuiet);
    },
  });

/**
 * The library's hook. While their page is seen, old `figures` are renewed, and what could not be loaded at all is asked for
 * again until it has come.
 */
export const useQuery = <Reply, Data = Reply, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Reply, Error, Data, Key>,
) => {
  useRenewal(options, options.enabled !== false);
  return useCached(options);
};

/** Likewise, but the library renews its old `figures` itself. Most lists take `usePagedQuery`. */
export const useInfiniteQuery = <Page, Data = InfiniteData<Page>, Param = unknown>(
  options: UseInfiniteQueryOptions<Page, Error, Data, QueryKey, Param>,
) => {
  useRenewal(options);
  return useCachedPages(options);
};
