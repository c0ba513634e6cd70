import {
  type InfiniteData,
  type QueryKey,
  useInfiniteQuery,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import { createRef, useState } from 'react';

import { isMarkedAsChanged } from './freshness';
import { isOldFigure, queryClient } from './queryClient';
import { refetchFirstPage } from './refetchFirstPage';
import { useWhenStale } from './useWhenStale';
import { withQueryFields } from './withQueryFields';

const findQuery = (queryKey: QueryKey) => queryClient.getQueryCache().find({ queryKey });

/** The list that shows the pages: it tells how far they are read. */
export type PageReader = { getState: () => { data: readonly unknown[]; endBuffered: number } };

/**
 * `useInfiniteQuery` for long lists. Old `figures`, and what was marked as changed, are asked for anew when their page is
 * seen again, down to the last row that the list with this `reader` draws; what is merely out of date stays.
 */
export const usePagedQuery = <Page, Data = InfiniteData<Page>, Param = unknown>(
  options: UseInfiniteQueryOptions<Page, Error, Data, QueryKey, Param>,
  /** The rows stand in an order that needs them all. */
  isWhole = false,
) => {
  const { queryKey } = options;
  const query = useInfiniteQuery(options);
  const [reader] = useState(() => createRef<PageReader>());

  /** `reserve`: further pages for rows that new ones have pushed down. */
  const renew = async (reserve = 0) => {
    if (findQuery(queryKey)?.state.fetchStatus !== 'idle') return;
    const pages = queryClient.getQueryData<InfiniteData<Page>>(queryKey)?.pages ?? [];
    const { data = [], endBuffered = 0 } = reader.current?.getState() ?? {};
    const share = isWhole ? 1 : (endBuffered + 1) / Math.max(1, data.length);
    // without a list only the top is shown
    await refetchFirstPage(queryKey, reader.current || isWhole ? Math.ceil(share * pages.length) + reserve : 1);
  };
  useWhenStale(queryKey, () => {
    const held = findQuery(queryKey);
    if (held && (!held.state.data || isMarkedAsChanged(held) || isOldFigure(held))) void renew();
  });
  return withQueryFields(query, { reader, renew });
};
