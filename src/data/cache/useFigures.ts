import { NavigationContext } from '@react-navigation/native';
import {
  type InfiniteData,
  type QueryKey,
  useInfiniteQuery,
  type UseInfiniteQueryOptions,
  useQuery,
  type UseQueryOptions,
} from '@tanstack/react-query';
import { createRef, use, useEffect, useEffectEvent, useState } from 'react';

import { isFromLastVisit, queryClient } from './queryClient';
import { refetchFirstPage } from './refetchFirstPage';
import { useOnReturn } from './useOnReturn';
import { withQueryFields } from './withQueryFields';

const findQuery = (queryKey: QueryKey) => queryClient.getQueryCache().find({ queryKey });

/** Runs when the page is seen again, the app with it, or when the network is back, unless the query is fresh. */
const useWhenStale = (queryKey: QueryKey, renew: () => unknown) => {
  const page = use(NavigationContext);
  const renewStale = () => {
    if (page?.isFocused() !== false && findQuery(queryKey)?.isStale()) void renew();
  };
  const onFocus = useEffectEvent(renewStale);
  useEffect(() => page?.addListener('focus', () => onFocus()), [page]);
  useOnReturn(renewStale);
};

/** `useQuery` for `figures`: old ones are asked for anew when their page is seen again. */
export const useFigures = <Reply, Data = Reply, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Reply, Error, Data, Key>,
) => {
  const query = useQuery(options);
  const { refetch } = query;
  useWhenStale(options.queryKey, () => refetch({ cancelRefetch: false }));
  return query;
};

/** The list that shows the pages: it tells how far they are read. */
export type PageReader = { getState: () => { data: readonly unknown[]; endBuffered: number } };

/**
 * `useInfiniteQuery` for `figures`: those of the last visit to the app are asked for anew when their page is seen again,
 * down to the last row that the list with this `reader` draws. What is merely out of date stays as it is while it is read.
 */
export const useFigurePages = <Page, Data = InfiniteData<Page>, Param = unknown>(
  options: UseInfiniteQueryOptions<Page, Error, Data, QueryKey, Param>,
  /** The rows stand in an order that needs them all. */
  isWhole = false,
) => {
  const { queryKey } = options;
  const query = useInfiniteQuery(options);
  const [reader] = useState(() => createRef<PageReader>());

  const renew = async () => {
    if (findQuery(queryKey)?.state.fetchStatus !== 'idle') return;
    const pages = queryClient.getQueryData<InfiniteData<Page>>(queryKey)?.pages ?? [];
    const { data = [], endBuffered = 0 } = reader.current?.getState() ?? {};
    const share = isWhole ? 1 : (endBuffered + 1) / Math.max(1, data.length);
    // without a list only the top is shown
    await refetchFirstPage(queryKey, reader.current || isWhole ? Math.ceil(share * pages.length) : 1);
  };
  useWhenStale(queryKey, () => {
    const held = findQuery(queryKey);
    return held && (held.state.data === undefined || isFromLastVisit(held)) ? renew() : undefined;
  });
  return withQueryFields(query, { reader, renew });
};
