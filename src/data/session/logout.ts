import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { checkJwtIsExist } from '@/core/utils/account';
import { accountBaseURL, GOOGLE_CLIENTS } from '@/data/requests/addresses';
import { createApiClient } from '@/data/requests/client';
import { clearPortfolioWidgetAuth } from '@/data/widgetCredentials';
import { googleSignOut } from '@/platform/googleSignIn';
import { restartApp } from '@/platform/restart';

import { changeOwner, currentSession } from './owner';

const UNREGISTRATION_TIME_OUT = 4000;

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

const postToAccount = async (path: string, bearer: string, body?: object) => {
  const customHeaders = {
    Authorization: `Bearer ${bearer}`,
    'Content-Type': 'application/json',
    Accept: 'application/json',
  };
  try {
    const client = await createApiClient({ customBaseUrl: accountBaseURL, customHeaders });
    await client.post(path, body);
  } catch {}
};

/** Ends the sign-in on the server. Never fails. */
export const revokeUniversalAccount = (refreshToken: string) => postToAccount('/logout', refreshToken);

/** Ends a sign-in with Apple. Never fails. */
export const revokeAppleID = (bearer: string, appleAccessToken: string) =>
  postToAccount('/apple-logout', bearer, { apple_access_token: appleAccessToken });

const unregisterPush = async (token: string) => {
  const giveUp = new AbortController();
  const timer = setTimeout(() => giveUp.abort(), UNREGISTRATION_TIME_OUT);
  try {
    const client = await createApiClient();
    const data = { token, dispatcher: 'firebase', platform: 'app' };
    await client.delete('/notifications/register', { data, signal: giveUp.signal });
  } catch {
  } finally {
    clearTimeout(timer);
  }
};

const report = (error: unknown) => console.error('logOutFunction error', error);

const signOutOfGoogle = () => {
  const isGoogle = storage.get(StorageKeys.ASYNC_AUTH_TYPE) === 'google';
  if (isGoogle && storage.get(StorageKeys.ASYNC_GOOGLE_SIGN_IN_ID)) googleSignOut(GOOGLE_CLIENTS).catch(report);
};

/** Signs the user out on this phone, whatever the servers say. Never fails. */
export const logOutFunction = async ({ restartApp: shouldRestart = false } = {}) => {
  try {
    const session = currentSession();
    const pushToken = storage.get(StorageKeys.ASYNC_FCM_TOKEN);
    if (storage.get(StorageKeys.ASYNC_ACCESS_TOKEN) && pushToken) await unregisterPush(pushToken);
    // somebody else has signed in meanwhile
    if (session.aborted && checkJwtIsExist()) return;

    storage.remove(StorageKeys.ASYNC_CHECK_FCM_UPDATE);
    signOutOfGoogle();
    void revokeUniversalAccount(storage.get(StorageKeys.ASYNC_REFRESH_TOKEN) ?? '');
    signInKeys.forEach(storage.remove);
    const forgotten = changeOwner();
    await clearPortfolioWidgetAuth();
    await forgotten;
    if (shouldRestart) await restartApp();
  } catch (error) {
    report(error);
  }
};
