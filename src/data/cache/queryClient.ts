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

focusManager.setEventListener((setFocused) => {
  const subscription = AppState.addEventListener('change', (state) => setFocused(state === 'active'));
  return () => subscription.remove();
});

onlineManager.setEventListener((setOnline) => onNetworkChange(setOnline, config.dataHost));
