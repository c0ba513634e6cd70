import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { queryClient } from '@/data/cache/queryClient';
import { persistAuthTokenPayload } from '@/data/session/tokens';
import { getUserProfileQueryOptions } from '@/features/profile';
import type { GoogleRecord } from '@/platform/googleSignIn.types';

const { ASYNC_AUTH_TIME, ASYNC_AUTH_TYPE, ASYNC_GOOGLE_SIGN_IN_ID, ASYNC_CHECK_FCM_UPDATE } = StorageKeys;

/** Signs the user of a reply in, in place of whoever was signed in before. False when the reply holds no tokens. */
export const completeSignIn = (reply: unknown, account?: GoogleRecord) => {
  if (!persistAuthTokenPayload(reply)) return false;
  // all that tells this sign-in from others before the profile has come
  storage.set(ASYNC_AUTH_TIME, String(Date.now() / 1000));
  // due again: until then this phone would get the former user's pushes
  storage.remove(ASYNC_CHECK_FCM_UPDATE);
  if (account) storage.set(ASYNC_GOOGLE_SIGN_IN_ID, account.user.id ?? '');
  else storage.remove(ASYNC_GOOGLE_SIGN_IN_ID);
  storage.set(ASYNC_AUTH_TYPE, account ? 'google' : 'email-phone');
  // the screens that show the profile also show when it could not be fetched
  queryClient.fetchQuery(getUserProfileQueryOptions()).catch(() => {});
  return true;
};
