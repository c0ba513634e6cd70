import { type QueryKey, useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { useWhenStale } from './useWhenStale';

/** `useQuery` for `figures`: old ones are asked for anew when their page is seen again. */
export const useFigures = <Reply, Data = Reply, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Reply, Error, Data, Key>,
) => {
  const query = useQuery(options);
  const { refetch } = query;
  useWhenStale(options.queryKey, () => refetch({ cancelRefetch: false }));
  return query;
};
