import { useFocusEffect } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

import { useIsSignedIn } from '@/data/session/owner';

import { portfolioLock } from './portfolioLock';

/** Whether the portfolio is to be covered. */
export const usePortfolioLock = () => {
  const isSignedIn = useIsSignedIn();
  const isDue = useSyncExternalStore(portfolioLock.subscribe, portfolioLock.isDue);
  useFocusEffect(portfolioLock.forgetRemoved);
  return isDue && isSignedIn;
};
