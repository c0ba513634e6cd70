import { useEffect } from 'react';

import { incomingLinks } from '@/platform/incomingLinks';

import { handleDeepLink } from './deepLinks';

/** Follows the link that started the app, and every one that arrives while it runs. */
export const useDeepLinks = () =>
  useEffect(() => {
    const unsubscribe = incomingLinks.onLink((link) => void handleDeepLink(link));
    void incomingLinks.getInitial().then((link) => handleDeepLink(link ?? ''));
    return unsubscribe;
  }, []);
