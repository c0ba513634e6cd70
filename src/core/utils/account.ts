import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

/** Whether somebody is signed in on this phone. */
export const checkJwtIsExist = () => {
  try {
    return Boolean(storage.get(StorageKeys.ASYNC_ACCESS_TOKEN) && storage.get(StorageKeys.ASYNC_REFRESH_TOKEN));
  } catch {
    return false;
  }
};
