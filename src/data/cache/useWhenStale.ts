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
  const renewStale = (isQuiet = false) => {
    const query = queryClient.getQueryCache().get(queryHash);
    if (page?.isFocused() !== false && query?.isStale()) void renew(query, isQuiet);
  };
  const onFocus = useEffectEvent(() => renewStale());
  useEffect(() => page?.addListener('focus', () => onFocus()), [page]);
  useOnReturn(() => renewStale());

  const tryAgain = useEffectEvent(() => {
    // otherwise the return of the app or of the network is the next reason
    if (focusManager.isFocused() && onlineManager.isOnline()) renewStale(true);
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // also while a page is drawn that brings the data along: no effect event may be asked here
    const plan = () => {
      clearTimeout(timer);
      const query = queryClient.getQueryCache().get(queryHash);
      const pause = query && getNextTry(query);
      timer = pause === undefined ? undefined : setTimeout(() => tryAgain(), pause);
    };
    plan();
    const unsubscribe = queryClient.getQueryCache().subscribe((event) => {
      if (event.type === 'updated' && event.query.queryHash === queryHash) plan();
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [queryHash]);
};
