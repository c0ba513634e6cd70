import type { Query } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import { checkJwtIsExist } from '@/core/utils/account';
import { createListeners } from '@/core/utils/listeners';
import { queryClient } from '@/data/cache/queryClient';
import { forgetUserSnapshots } from '@/data/cache/snapshots';
import { clearWebCookies } from '@/platform/webCookies';

// Whose data is it? Requests end with the sign-in under which they were made (they fail as cancelled), and what was
// cached for its user goes: keys that begin with "user" and what `writeUserJson` has stored. So code after `await Get(…).promise` may write to cache and storage without a guard.

const isOfUser = ({ queryKey }: Query) => queryKey[0] === 'user';

let session = new AbortController();
const { subscribe, tell } = createListeners();

/** Aborted when the user who is signed in now changes or signs out. */
export const currentSession = () => session.signal;

const forgetQueries = (predicate: (query: Query) => boolean) => {
  const observers = queryClient
    .getQueryCache()
    .findAll({ predicate })
    .flatMap((query) => query.observers);
  queryClient.removeQueries({ predicate });
  return observers;
};

/** To be called as soon as the stored tokens are another user's, or gone. */
export const changeOwner = async () => {
  const former = session;
  session = new AbortController();
  former.abort();
  clearWebCookies();
  forgetUserSnapshots();
  const observers = forgetQueries(isOfUser);
  tell();

  // the withdrawn requests have undone by then what they had changed in advance
  await new Promise((resolve) => setTimeout(resolve, 0));
  forgetUserSnapshots();
  observers.push(...forgetQueries((query) => isOfUser(query) && query.state.data !== undefined));
  // open screens go over to an empty entry and ask again
  observers.filter((observer) => observer.hasListeners()).forEach((observer) => observer.setOptions(observer.options));
};

/** For components: another one each time the user changes or signs out. */
export const useSession = () => useSyncExternalStore(subscribe, currentSession);

/** For components: a plain `checkJwtIsExist()` in a render would never be asked again. */
export const useIsSignedIn = () => useSyncExternalStore(subscribe, checkJwtIsExist);

// asks again who is signed in: a keystore that failed at the start may answer by now
AppState.addEventListener('change', (state) => state === 'active' && tell());
