import { type QueryKey, useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { fetchQuietly } from './renewQuietly';
import { useWhenStale } from './useWhenStale';

/** `useQuery` for `figures`: old ones are asked for anew when their page is seen again, until they have come. */
export const useFigures = <Reply, Data = Reply, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Reply, Error, Data, Key>,
) => {
  const query = useQuery(options);
  const { refetch, errorUpdateCount } = query;
  useWhenStale({
    queryKey: options.queryKey,
    errorUpdateCount,
    renew: (held, isQuiet) => (isQuiet ? fetchQuietly(held) : refetch({ cancelRefetch: false })),
  });
  return query;
};
