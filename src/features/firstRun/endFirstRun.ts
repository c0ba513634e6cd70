import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

const { ASYNC_HIDDEN_INTRO, ASYNC_CHOOSED_LANGUAGE } = StorageKeys;

/** From now on the app starts on its tabs. Whoever was never asked for a language keeps the one they have read so far. */
export const endFirstRun = () => {
  storage.set(ASYNC_HIDDEN_INTRO, 'true');
  if (!storage.get(ASYNC_CHOOSED_LANGUAGE)) storage.set(ASYNC_CHOOSED_LANGUAGE, 'fa');
};
