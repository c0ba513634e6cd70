import { type QueryKey, useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { fetchAgain } from './renewQuietly';
import { useWhenStale } from './useWhenStale';

/** `useQuery` for `figures`: old ones are asked for anew when their page is seen again, until they have come. */
export const useFigures = <Reply, Data = Reply, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Reply, Error, Data, Key>,
) => {
  useWhenStale({ queryKey: options.queryKey, renew: fetchAgain });
  return useQuery(options);
};
