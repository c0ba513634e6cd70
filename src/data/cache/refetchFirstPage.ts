import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** Renews a paged list with one request: the later pages go and come again as the list is read. */
export const refetchFirstPage = (queryKey: QueryKey) => {
  queryClient.setQueryData<InfiniteData<unknown>>(
    queryKey,
    (data) => data && { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) },
  );
  return queryClient.refetchQueries({ queryKey, exact: true });
};
