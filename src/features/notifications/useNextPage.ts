import { useEffect, useState } from 'react';

type PagedQuery = {
  hasNextPage: boolean;
  isFetching: boolean;
  isError: boolean;
  fetchNextPage: (options: { cancelRefetch: boolean }) => Promise<unknown>;
};

/** Gives what to call near the list's end. The next page then loads as soon as nothing else is being fetched. */
export const useNextPage = (list: PagedQuery, length: number, isActive: boolean) => {
  const { hasNextPage, isFetching, isError, fetchNextPage } = list;
  const [endReachedAt, setEndReachedAt] = useState(0);
  const isDue = isActive && length > 0 && endReachedAt === length && hasNextPage && !isFetching && !isError;

  useEffect(() => {
    if (isDue) void fetchNextPage({ cancelRefetch: false });
  }, [isDue, fetchNextPage]);

  return () => setEndReachedAt(length);
};
