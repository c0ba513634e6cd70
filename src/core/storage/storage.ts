import { keyValue } from '@/platform/keyValue';

import { credentials } from './credentials';
import { matchesPincode } from './pincode';
import { StorageKeys } from './storageKeys';

const storeOf = (key: string) => (credentials.has(key) ? credentials : keyValue);

/** The app's one store, synchronous and served from memory. An absent key reads as undefined. */
export const storage = {
  get: (key: string) => storeOf(key).get(key),
  set: (key: string, text: string) => storeOf(key).set(key, text),
  remove: (key: string) => storeOf(key).remove(key),
};

/** The only way to compare an entered PIN: the store holds nothing but its hash. */
export const verifyPincode = (code: string) => {
  const stored = storage.get(StorageKeys.ASYNC_PINCODE);
  return !!stored && matchesPincode(code, stored);
};
