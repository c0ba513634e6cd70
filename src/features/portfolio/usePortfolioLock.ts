import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { addAppLifecycleBreadcrumb, captureAppLifecycleError } from '@/data/lifecycleReports';
import { useIsSignedIn } from '@/data/session/owner';

/** The lock of the whole app has a cover of its own. */
const isLockSet = () => storage.get(StorageKeys.ASYNC_LOCK_TYPE) === 'portfolio';

/** Whether the portfolio is to be covered: at the start and after each time away from the app, when it has a lock. */
export const usePortfolioLock = (onLock: () => void) => {
  const [isLocked, setIsLocked] = useState(isLockSet);

  const checkLock = useEffectEvent(() => {
    addAppLifecycleBreadcrumb('portfolio.check_lock.started');
    try {
      const isNowLocked = isLockSet();
      setIsLocked(isNowLocked);
      if (isNowLocked) onLock();
    } catch (error) {
      captureAppLifecycleError('portfolio.check_lock', error);
    }
    addAppLifecycleBreadcrumb('portfolio.check_lock.completed');
  });

  useEffect(() => {
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      if (last === 'active' && next !== 'active') checkLock();
      last = next;
    });
    return () => subscription.remove();
  }, []);

  // the lock may have been removed in the settings or with the sign-in, and its code with it
  const isSignedIn = useIsSignedIn();
  useFocusEffect(useCallback(() => setIsLocked((locked) => locked && isLockSet()), []));
  const [wasSignedIn, setWasSignedIn] = useState(isSignedIn);
  if (wasSignedIn !== isSignedIn) {
    setWasSignedIn(isSignedIn);
    if (!isLockSet()) setIsLocked(false);
  }

  return { isLocked, onUnlock: (isUnlocked: boolean) => setIsLocked(!isUnlocked) };
};
