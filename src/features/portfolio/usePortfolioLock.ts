import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { addAppLifecycleBreadcrumb, captureAppLifecycleError } from '@/data/lifecycleReports';
import { useIsSignedIn } from '@/data/session/owner';
import { keepLayersClosed } from '@/ui/layout/openLayers';

/** The lock of the whole app has a cover of its own. */
const isLockSet = () => storage.get(StorageKeys.ASYNC_LOCK_TYPE) === 'portfolio';

/** Whether the portfolio is to be covered: at the start and after each time away from the app, when it has a lock. */
export const usePortfolioLock = () => {
  const isFocused = useIsFocused();
  const isSignedIn = useIsSignedIn();
  const [isLockDue, setIsLockDue] = useState(isLockSet);

  const checkLock = useEffectEvent(() => {
    addAppLifecycleBreadcrumb('portfolio.check_lock.started');
    try {
      setIsLockDue(isLockSet());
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
  useFocusEffect(useCallback(() => setIsLockDue((isDue) => isDue && isLockSet()), []));
  const isLocked = isLockDue && isSignedIn;

  // sheets would lie above the cover
  const isCovered = isLocked && isFocused;
  useEffect(() => (isCovered ? keepLayersClosed() : undefined), [isCovered]);

  return {
    isLocked,
    /** The cover asks for a finger or face as soon as it is there. */
    isCovered,
    onUnlock: (isUnlocked: boolean) => setIsLockDue(!isUnlocked),
  };
};
