import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useOnReturn } from './useOnReturn';

type ShownQuery = Pick<UseInfiniteQueryResult, 'isStale' | 'isFetching'> & {
  refetch: (options: { cancelRefetch: boolean }) => Promise<unknown>;
  /** Of a long list: as far as it is read. */
  renew?: () => Promise<unknown>;
};

/**
 * Refreshes what a screen shows once it is old or was marked as changed: when the screen gains focus, the app comes to the
 * foreground or the network is back. All pages of a list that are there: a shorter one would jump away from its reader.
 */
export const useRefreshStaleQuery = (isFocused: boolean, query: ShownQuery) => {
  const { isFetching, isStale } = query;
  const hasTried = useRef(false);

  const refreshWhenStale = () => {
    if (!isFocused || !isStale || isFetching) return;
    hasTried.current = true;
    (query.renew ?? query.refetch)({ cancelRefetch: false }).catch(() => {});
  };
  const check = useEffectEvent(refreshWhenStale);

  useEffect(() => {
    // after a failure the data stay stale: one try, or a failing server would be asked without end
    if (!isFocused) hasTried.current = false;
    else if (isFetching || !isStale) hasTried.current = isFetching;
    else if (!hasTried.current) check();
  }, [isFocused, isStale, isFetching]);

  useOnReturn(refreshWhenStale);
};
