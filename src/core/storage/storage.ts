import { keyValue } from '@/platform/keyValue';

import { credentials } from './credentials';
import { wakeKeystore } from './encryption';
import { matchesPincode } from './pincode';
import { StorageKeys } from './storageKeys';

const storeOf = (key: string) => (credentials.has(key) ? credentials : keyValue);

/** What a full storage has not taken: it lives for this run. */
const unsaved = new Map<string, string>();

const set = (key: string, text: string) => {
  if (credentials.has(key)) return credentials.set(key, text);
  unsaved.delete(key);
  try {
    keyValue.set(key, text);
    return true;
  } catch {
    unsaved.set(key, text);
    return false;
  }
};

const remove = (key: string) => {
  unsaved.delete(key);
  storeOf(key).remove(key);
};

/** The app's one store, synchronous and served from memory. An absent key reads as undefined. */
export const storage = {
  get: (key: string) => unsaved.get(key) ?? storeOf(key).get(key),
  /** Tells whether the text will still be there after a restart. */
  set,
  remove,
};

/** Whether the phone's keystore keeps back what is stored: it may give it out the next time, or never again. */
export const isWithheld = (key: string) => {
  wakeKeystore();
  return storage.get(key) === undefined && keyValue.get(key) !== undefined;
};

/** The only way to compare an entered PIN: the store holds nothing but its hash. */
export const verifyPincode = (code: string) => {
  wakeKeystore();
  const stored = storage.get(StorageKeys.ASYNC_PINCODE);
  return !!stored && matchesPincode(code, stored);
};
