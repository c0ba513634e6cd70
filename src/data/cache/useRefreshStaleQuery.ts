import { onlineManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

type StaleQuery = { isFocused: boolean; isStale: boolean; isFetching: boolean; refresh: () => Promise<unknown> };

/** Refreshes a stale list when its screen gains focus, the app comes to the foreground or the network is back. */
export const useRefreshStaleQuery = ({ isFocused, isStale, isFetching, refresh }: StaleQuery) => {
  const hasTried = useRef(false);

  const refreshWhenStale = useEffectEvent(() => {
    if (!isFocused || !isStale || isFetching) return;
    hasTried.current = true;
    refresh().catch(() => {});
  });

  useEffect(() => {
    // after a failure the list stays stale: one try, or a failing server would be asked without end
    if (!isFocused || !isStale) hasTried.current = false;
    else if (!isFetching && !hasTried.current) refreshWhenStale();
  }, [isFocused, isStale, isFetching]);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') refreshWhenStale();
    });
    const unsubscribe = onlineManager.subscribe((isOnline) => {
      if (isOnline) refreshWhenStale();
    });
    return () => {
      subscription.remove();
      unsubscribe();
    };
  }, []);
};
