import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { addAppLifecycleBreadcrumb, captureAppLifecycleError } from '@/data/lifecycleReports';
import { useIsSignedIn } from '@/data/session/owner';
import { keepLayersClosed } from '@/ui/layout/openLayers';

/** The Portfolio tab has a lock of its own; here only that of the whole app counts. */
const isLockSet = () => storage.get(StorageKeys.ASYNC_LOCK_TYPE) === 'entire';

/** Whether the unlock screen covers the app. */
export const useAppLock = () => {
  const [isLocked, setIsLocked] = useState(isLockSet);

  const checkAppLock = () => {
    addAppLifecycleBreadcrumb('navigation.check_lock.started');
    try {
      setIsLocked(isLockSet());
    } catch (error) {
      captureAppLifecycleError('navigation.check_lock', error);
    }
    addAppLifecycleBreadcrumb('navigation.check_lock.completed');
  };

  const isSignedIn = useIsSignedIn();
  const [wasSignedIn, setWasSignedIn] = useState(isSignedIn);
  if (wasSignedIn !== isSignedIn) {
    setWasSignedIn(isSignedIn);
    // the PIN has gone with the sign-in: nobody could open the lock any more
    if (!isLockSet()) setIsLocked(false);
  }

  useEffect(() => {
    if (!isLocked) return undefined;
    // both would lie above the unlock screen
    Keyboard.dismiss();
    return keepLayersClosed();
  }, [isLocked]);

  return { isLocked, checkAppLock, onUnlock: (isUnlocked: boolean) => setIsLocked(!isUnlocked) };
};
