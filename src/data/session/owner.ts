import { useSyncExternalStore } from 'react';

import { checkJwtIsExist } from '@/core/utils/account';

// Whose data is it? Requests end with the sign-in under which they were made (they fail as cancelled), and what was
// cached for its user goes. So code after `await Get(…).promise` may write to cache and storage without a guard.

const session = new AbortController();
const listeners = new Set<() => void>();

/** Aborted when the user who is signed in now changes or signs out. */
export const currentSession = () => session.signal;

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** For components: a plain `checkJwtIsExist()` in a render would never be asked again. */
export const useIsSignedIn = () => useSyncExternalStore(subscribe, checkJwtIsExist);
