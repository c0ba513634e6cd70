import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query';
import { AppState } from 'react-native';

import { config } from '@/core/config';
import { onNetworkChange } from '@/platform/network';

/** The one cache of server data. Offline, requests fail instead of waiting, so that screens can say so. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { networkMode: 'always', refetchOnReconnect: true, retry: false },
    mutations: { networkMode: 'always' },
  },
});

/** When the clock has been set back, what came "later" would count as fresh until the clock has caught up. */
const renewDataOfTheFuture = () =>
  queryClient.invalidateQueries({ predicate: ({ state }) => state.dataUpdatedAt > Date.now() });

focusManager.setEventListener((setFocused) => {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') void renewDataOfTheFuture();
    setFocused(state === 'active');
  });
  return () => subscription.remove();
});

onlineManager.setEventListener((setOnline) => onNetworkChange(setOnline, config.dataHost));
