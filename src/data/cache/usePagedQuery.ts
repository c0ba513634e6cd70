import {
  type FetchNextPageOptions,
  type InfiniteData,
  type QueryKey,
  useInfiniteQuery,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import { createRef, useEffect, useEffectEvent, useState } from 'react';

import { countReadPages, type PageReader, reachRowInSight } from './listInSight';
import type { Key } from './paging';
import { isOldFigure, queryClient } from './queryClient';
import { renewPages } from './renewPages';
import { fetchQuietly } from './renewQuietly';
import { useWhenStale } from './useWhenStale';
import { withQueryFields } from './withQueryFields';

const findQuery = (queryKey: QueryKey) => queryClient.getQueryCache().find({ queryKey });

/** Each is a request: whoever was away for longer begins at the top. */
const MOST_NEW_PAGES = 10;

/**
 * `useInfiniteQuery` for long lists. Old `figures`, and what was marked as changed, are asked for anew when their page is
 * seen again, down to the last row that the list with this `reader` draws; what is merely out of date stays.
 */
export const usePagedQuery = <Page, Data = InfiniteData<Page>, Param = unknown>(
  options: UseInfiniteQueryOptions<Page, Error, Data, QueryKey, Param>,
  /** The rows stand in an order that needs them all. */
  isWhole = false,
) => {
  const { queryKey, meta } = options;
  /** Where new rows come on top. */
  const getKeys = meta?.getKeys as ((page: Page) => Key[]) | undefined;
  const query = useInfiniteQuery(options);
  const [reader] = useState(() => createRef<PageReader>());

  const seekReader = async (isQuiet = false) => {
    let isLost = false;
    // asked after each page: people read on meanwhile
    const isEnough = (pages: Page[]) => {
      const held = queryClient.getQueryData<InfiniteData<Page>>(queryKey)?.pages.length ?? 0;
      if (isWhole) return pages.length >= held;
      const list = reader.current?.getState();
      // without a list only the top is shown
      if (!list) return true;
      if (pages.length < countReadPages(list, held)) return false;
      if (!getKeys || reachRowInSight(list, pages.map(getKeys))) return true;
      isLost = pages.length >= held + MOST_NEW_PAGES;
      return isLost;
    };
    await renewPages(queryKey, isEnough, isQuiet);
    if (isLost) reader.current?.scrollToOffset({ offset: 0, animated: false });
  };
  const renew = async () => {
    if (findQuery(queryKey)?.state.fetchStatus === 'idle') await seekReader();
  };
  useWhenStale({
    queryKey,
    renew: (held, isQuiet) => {
      const { data, isInvalidated, fetchStatus } = held.state;
      if (fetchStatus !== 'idle') return;
      if (!data && isQuiet) void fetchQuietly(held);
      else if (!data || isInvalidated || isOldFigure(held)) void seekReader(isQuiet);
    },
  });

  /** A next page says nothing of those above: what could not be renewed is as old as before, and tried again now. */
  const fetchNextPage = async (how?: FetchNextPageOptions) => {
    const held = findQuery(queryKey);
    const before = held?.state;
    const result = await query.fetchNextPage(how);
    if (!before?.isInvalidated || before.fetchStatus !== 'idle' || held?.state.fetchStatus !== 'idle') return result;
    if (result.isFetchNextPageError) held.invalidate();
    else {
      // nor does it go on to say that a next page has failed
      held.setState({ ...before, data: held.state.data, fetchMeta: null });
      void seekReader(true);
    }
    return result;
  };

  /** The rows in sight are those of another query. */
  const isHandedOver = getKeys !== undefined && query.isPlaceholderData;
  const takeOver = useEffectEvent(seekReader);
  useEffect(() => {
    if (isHandedOver) void takeOver();
  }, [isHandedOver]);

  return withQueryFields(query, { reader, renew, fetchNextPage });
};
