import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { checkJwtIsExist } from '@/core/utils/account';
import { getStatus } from '@/data/requests/errors';
import { formerPush } from '@/data/session/formerPush';
import { push } from '@/platform/push';

import { ensureNotificationChannels } from './channels';

const { ASYNC_FCM_TOKEN, ASYNC_CHECK_FCM_UPDATE } = StorageKeys;

/** Seconds after which the server wants to hear from the token again. */
const REGISTRATION_INTERVAL = 3 * 60 * 60;
const TOKEN_REFUSED = 402;

const getSeconds = () => Math.floor(Date.now() / 1000);

/** The phone may have renewed its token while the app was closed: the stored one stands in when it can't say. */
const readPhoneToken = async () => {
  const stored = storage.get(ASYNC_FCM_TOKEN) ?? '';
  try {
    return (await push.getToken()) || stored;
  } catch (error) {
    if (stored) return stored;
    throw error;
  }
};

/** The server sends on to a token until it hears of the sign-out, or until there is another one. */
const replaceToken = async () => {
  await push.deleteToken();
  storage.remove(ASYNC_FCM_TOKEN);
  storage.remove(ASYNC_CHECK_FCM_UPDATE);
  const token = await push.getToken().catch(() => '');
  if (token) storage.set(ASYNC_FCM_TOKEN, token);
};

const removeFormerPush = async () => {
  const state = await formerPush.read();
  if (!state) return;
  if (state !== 'stopped') await replaceToken();
  formerPush.forget();
  await push.cancelAll();
};

let removal: Promise<void> | undefined;

/** Whoever comes next gets no messages of the former user. What fails is tried again the next time. */
const endFormerPush = () => {
  removal ??= removeFormerPush()
    .catch(() => {})
    .finally(() => {
      removal = undefined;
    });
  return removal;
};

type Register = (variables: { token: string }) => Promise<unknown>;

/** Tells the server where this phone's pushes go. `register` is the request. */
export const createPushRegistration = (register: Register) => {
  let isReplaced = false;

  /** Once a run: a server that refuses the new token as well would be asked for ever. */
  const replaceRefusedToken = async (token: string) => {
    // registrations overlap, so the refused token may be gone already
    if (isReplaced || storage.get(ASYNC_FCM_TOKEN) !== token) return;
    isReplaced = true;
    // its copy would be registered again at the next start
    storage.remove(ASYNC_FCM_TOKEN);
    await push.deleteToken();
  };

  const registerPushToken = async () => {
    await endFormerPush();
    await ensureNotificationChannels();
    const token = storage.get(ASYNC_FCM_TOKEN);
    if (!token || !checkJwtIsExist()) return;
    try {
      await register({ token });
      storage.set(ASYNC_CHECK_FCM_UPDATE, String(getSeconds()));
    } catch (error) {
      // any other failure: the next start or return to the app tries again
      if (getStatus(error) === TOKEN_REFUSED) await replaceRefusedToken(token).catch(() => {});
    }
  };

  const acceptPushToken = (token: string) => {
    if (!token) return;
    storage.set(ASYNC_FCM_TOKEN, token);
    void registerPushToken();
  };

  return {
    acceptPushToken,

    /** At every start: asks for the permission where needed, and takes the phone's token. */
    startNotifications: async () => {
      await endFormerPush();
      const isPermitted = (await push.isPermitted()) || (await push.requestPermission());
      if (isPermitted) acceptPushToken(await readPhoneToken());
    },

    /** Registers the token again when it is due. */
    checkPushTokenRegistration: async () => {
      await endFormerPush();
      const registeredAt = Number(storage.get(ASYNC_CHECK_FCM_UPDATE) ?? 0);
      const isDue = getSeconds() - registeredAt >= REGISTRATION_INTERVAL;
      if (isDue) await registerPushToken();
    },
  };
};
