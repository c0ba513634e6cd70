import type { UseQueryResult } from '@tanstack/react-query';
import { useDeferredValue, useEffect, useRef } from 'react';

import { useToast } from '../toast/toast';

/** What a section of a page shows of its list. */
export type SectionState<Item> = {
  /** Those of the last visit until the first reply. */
  items: Item[] | undefined;
  loading: boolean;
  error: boolean;
  fetching: boolean;
  onRetry: () => void;
};

type Options = {
  isInView: boolean;
  /** Told once for each refresh that fails while earlier items stay on the screen. */
  staleMessage: string;
};

/** A section that loads and fails by itself. */
export const useSection = <Item>(
  query: UseQueryResult<Item[]>,
  { isInView, staleMessage }: Options,
): SectionState<Item> => {
  const toast = useToast();
  const toldAt = useRef(0);
  const { data: items, isPending: loading, isError: error, errorUpdatedAt, refetch } = query;
  // asked for after a failure only: a refresh that goes well redraws nothing
  const fetching = error && query.isFetching;
  const failedAt = isInView && items?.length && error && !fetching ? errorUpdatedAt : 0;

  useEffect(() => {
    if (!failedAt || failedAt === toldAt.current) return;
    toldAt.current = failedAt;
    toast({ message: staleMessage, type: 'warning' });
  }, [failedAt, staleMessage, toast]);

  // new items are drawn between the frames of a scroll
  return useDeferredValue({ items, loading, error, fetching, onRetry: () => void refetch() });
};
