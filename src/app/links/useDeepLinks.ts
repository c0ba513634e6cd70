import { useEffect } from 'react';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { incomingLinks } from '@/platform/incomingLinks';

import { handleDeepLink } from './deepLinks';

/** After a restart of its own the app is told once more of the link that had started it. */
const hasRestarted = () => {
  const restarted = storage.get(StorageKeys.ASYNC_RESTARTED);
  storage.remove(StorageKeys.ASYNC_RESTARTED);
  return restarted !== undefined;
};

/** Follows the link that started the app, and every one that arrives while it runs. */
export const useDeepLinks = () =>
  useEffect(() => {
    const unsubscribe = incomingLinks.onLink((link) => void handleDeepLink(link));
    if (!hasRestarted()) void incomingLinks.getInitial().then((link) => handleDeepLink(link ?? ''));
    return unsubscribe;
  }, []);
