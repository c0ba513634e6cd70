import { NavigationContext } from '@react-navigation/native';
import { focusManager, hashKey, onlineManager, type Query, type QueryKey } from '@tanstack/react-query';
import { use, useEffect, useEffectEvent } from 'react';

import { getNextTry } from './freshness';
import { queryClient } from './queryClient';
import { useOnReturn } from './useOnReturn';

type Renewal = {
  queryKey: QueryKey;
  /** Quietly: its failure has been told. */
  renew: (query: Query, isQuiet: boolean) => unknown;
};

/**
 * Renews a query, unless it is fresh, when its page is seen again, the app with it, or when the network is back. What could
 * not be loaded or renewed is asked for again and again while it is seen.
 */
export const useWhenStale = ({ queryKey, renew }: Renewal) => {
  const page = use(NavigationContext);
  const queryHash = hashKey(queryKey);
  const findQuery = () => queryClient.getQueryCache().get(queryHash);
  const renewStale = (isQuiet = false) => {
    const query = findQuery();
    if (page?.isFocused() !== false && query?.isStale()) void renew(query, isQuiet);
  };
  const onFocus = useEffectEvent(() => renewStale());
  useEffect(() => page?.addListener('focus', () => onFocus()), [page]);
  useOnReturn(() => renewStale());

  const getPause = useEffectEvent(() => {
    const query = findQuery();
    return query && getNextTry(query);
  });
  const tryAgain = useEffectEvent(() => {
    // otherwise the return of the app or of the network is the next reason
    if (focusManager.isFocused() && onlineManager.isOnline()) renewStale(true);
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const plan = () => {
      clearTimeout(timer);
      const pause = getPause();
      timer = pause === undefined ? undefined : setTimeout(() => tryAgain(), pause);
    };
    plan();
    const unsubscribe = queryClient.getQueryCache().subscribe((event) => {
      if (event.query.queryHash !== queryHash || event.type !== 'updated') return;
      // a quiet try that failed puts the former state back, and a failed next page marks its list as old again
      if (['error', 'setState', 'invalidate'].includes(event.action.type)) plan();
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [queryHash]);
};
