import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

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
  { data, isPending, isError, isFetching, errorUpdatedAt, refetch }: UseQueryResult<Item[]>,
  { isInView, staleMessage }: Options,
): SectionState<Item> => {
  const toast = useToast();
  const toldAt = useRef(0);
  const failedAt = isInView && data?.length && isError && !isFetching ? errorUpdatedAt : 0;

  useEffect(() => {
    if (!failedAt || failedAt === toldAt.current) return;
    toldAt.current = failedAt;
    toast({ message: staleMessage, type: 'warning' });
  }, [failedAt, staleMessage, toast]);

  return { items: data, loading: isPending, error: isError, fetching: isFetching, onRetry: () => void refetch() };
};
