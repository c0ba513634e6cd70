import type { UseQueryResult } from '@tanstack/react-query';
import { useDeferredValue } from 'react';

import { useFailureToast } from '../toast/useFailureToast';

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
  const { data: items, isPending: loading, isError: error, errorUpdatedAt, refetch } = query;
  // asked for after a failure only: a refresh that goes well redraws nothing
  const fetching = error && query.isFetching;
  const failedAt = isInView && items?.length && error && !fetching ? errorUpdatedAt : 0;
  useFailureToast({ failedAt, message: staleMessage, type: 'warning' });

  // new items are drawn between the frames of a scroll
  return useDeferredValue({ items, loading, error, fetching, onRetry: () => void refetch() });
};
