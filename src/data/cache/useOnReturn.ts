import { onlineManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs when the app comes to the foreground and when the network is back. */
export const useOnReturn = (onReturn: () => void) => {
  const run = useEffectEvent(onReturn);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') run();
    });
    const unsubscribe = onlineManager.subscribe((isOnline) => {
      if (isOnline) run();
    });
    return () => {
      subscription.remove();
      unsubscribe();
    };
  }, []);
};
