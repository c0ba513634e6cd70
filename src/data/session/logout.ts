import { isWithheld, storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { accountBaseURL, GOOGLE_CLIENTS } from '@/data/requests/addresses';
import { createApiClient } from '@/data/requests/client';
import { getStatus } from '@/data/requests/errors';
import { clearPortfolioWidgetAuth, type TokenPair } from '@/data/widgetCredentials';
import { googleSignOut } from '@/platform/googleSignIn';
import { restartApp } from '@/platform/restart';

import { formerPush } from './formerPush';
import { changeOwner } from './owner';
import { postRefreshToken, readPair } from './tokenPair';

const LONGEST_WAIT = 4000;
/** For the push messages alone: once the sign-in has ended on the server, nobody may turn them off. */
const HEAD_START = 2000;

/** The sign-in and the app lock. The user's snapshots go with the change of owner. */
const signInKeys = [
  StorageKeys.ASYNC_ACCESS_TOKEN,
  StorageKeys.ASYNC_REFRESH_TOKEN,
  StorageKeys.ASYNC_AUTH_TYPE,
  StorageKeys.ASYNC_AUTH_TIME,
  StorageKeys.ASYNC_GOOGLE_SIGN_IN_ID,
  StorageKeys.ASYNC_APPLE_ACCESS_TOKEN,
  StorageKeys.ASYNC_VERIFY_STATE,
  StorageKeys.ASYNC_BIOMETRIC,
  StorageKeys.ASYNC_PINCODE,
  StorageKeys.ASYNC_PORTFOLIO_WIDGET_AUTH_PROVISIONED,
  StorageKeys.ASYNC_LOCK_TYPE,
  StorageKeys.APPLE_ID,
];

/** Ends the sign-in on the server. Never fails. */
export const revokeUniversalAccount = async (refreshToken: string, signal?: AbortSignal) => {
  const customHeaders = {
    Authorization: `Bearer ${refreshToken}`,
    'Content-Type': 'application/json',
    Accept: 'application/json',
  };
  try {
    const client = await createApiClient({ customBaseUrl: accountBaseURL, customHeaders });
    await client.post('/logout', undefined, { signal });
  } catch {}
};

const unregisterPush = async (token: string, accessToken: string, signal: AbortSignal) => {
  const client = await createApiClient({ customHeaders: { Authorization: `Bearer ${accessToken}` } });
  await client.delete('/notifications/register', { data: { token, dispatcher: 'firebase', platform: 'app' }, signal });
};

/** What has come by the time that `signal` gives up. */
const inTime = <Result>(work: Promise<Result>, signal: AbortSignal) =>
  new Promise<Result>((resolve, reject) => {
    signal.addEventListener('abort', () => reject(new Error('Given up')));
    work.then(resolve, reject);
  });

/** Turns this phone's push messages off, also when the access token has run out. Gives the refresh token that counts then. */
const stopPush = async (pushToken: string, { accessToken, refreshToken }: TokenPair, signal: AbortSignal) => {
  const stopWith = async (token: string) => {
    await unregisterPush(pushToken, token, signal);
    formerPush.hasStopped();
  };
  try {
    await stopWith(accessToken);
  } catch (failure) {
    const hasRunOut = getStatus(failure) === 401;
    const renewed = hasRunOut && readPair(await inTime(postRefreshToken('/refresh-token', refreshToken), signal));
    if (renewed) {
      await stopWith(renewed.accessToken).catch(() => {});
      return renewed.refreshToken;
    }
  }
  return refreshToken;
};

const report = (error: unknown) => console.error('logOutFunction error', error);

const signOutOfGoogle = () => {
  const isGoogle = storage.get(StorageKeys.ASYNC_AUTH_TYPE) === 'google';
  if (isGoogle && storage.get(StorageKeys.ASYNC_GOOGLE_SIGN_IN_ID)) googleSignOut(GOOGLE_CLIENTS).catch(report);
};

/** Tells the servers, with the tokens that this phone no longer holds. Never fails. */
const endOnServers = async ({ accessToken, refreshToken }: TokenPair) => {
  const giveUp = new AbortController();
  const timer = setTimeout(() => giveUp.abort(), LONGEST_WAIT);
  const pushToken = storage.get(StorageKeys.ASYNC_FCM_TOKEN);
  const hasPush = accessToken && pushToken;
  if (hasPush || (pushToken && isWithheld(StorageKeys.ASYNC_ACCESS_TOKEN))) formerPush.goesOn();
  const stopped = hasPush
    ? stopPush(pushToken, { accessToken, refreshToken }, giveUp.signal).catch(() => refreshToken)
    : refreshToken;
  const late = new Promise<string>((resolve) => setTimeout(resolve, HEAD_START, refreshToken));
  const current = await Promise.race([stopped, late]);
  const [last] = await Promise.all([stopped, current && revokeUniversalAccount(current, giveUp.signal)]);
  // the sign-in was renewed after all
  if (last !== current) await revokeUniversalAccount(last, giveUp.signal);
  clearTimeout(timer);
};

type SignOut = {
  restartApp?: boolean;
  /** The server has ended the sign-in, not the user: their push messages go on until somebody signs in. */
  hasEnded?: boolean;
};

/**
 * Signs the user out on this phone, at once and whatever the servers say. Never fails. Whoever signs in while the
 * servers are still being told begins without the former user's lock.
 */
export const logOutFunction = async ({ restartApp: shouldRestart = false, hasEnded = false }: SignOut = {}) => {
  try {
    const accessToken = storage.get(StorageKeys.ASYNC_ACCESS_TOKEN) ?? '';
    const refreshToken = storage.get(StorageKeys.ASYNC_REFRESH_TOKEN) ?? '';
    const told = hasEnded ? undefined : endOnServers({ accessToken, refreshToken });
    if (told) formerPush.endsWith(told);
    storage.remove(StorageKeys.ASYNC_CHECK_FCM_UPDATE);
    signOutOfGoogle();
    signInKeys.forEach(storage.remove);
    const forgotten = changeOwner();
    await clearPortfolioWidgetAuth();
    await forgotten;
    await told;
    if (!shouldRestart) return;
    storage.set(StorageKeys.ASYNC_RESTARTED, 'true');
    await restartApp();
  } catch (error) {
    report(error);
  }
};
