import { keyValue } from '@/platform/keyValue';

import { decrypt, encrypt, isEncrypted } from './encryption';
import { hashPincode } from './pincode';
import { StorageKeys } from './storageKeys';

const credentialKeys: string[] = [
  StorageKeys.ASYNC_ACCESS_TOKEN,
  StorageKeys.ASYNC_REFRESH_TOKEN,
  StorageKeys.ASYNC_APPLE_ACCESS_TOKEN,
  StorageKeys.ASYNC_PINCODE,
  StorageKeys.APPLE_ID,
];

/** What was read or written in this run; requests read the token many times. */
const readable = new Map<string, string>();

const keepFullName = (credential: string) => {
  try {
    const { fullName } = JSON.parse(credential) as { fullName?: unknown };
    return JSON.stringify({ fullName });
  } catch {
    return '{}';
  }
};

/** Of a PIN only its hash is kept, of an Apple credential only the name. */
const reduce = (key: string, text: string) => {
  if (!text) return text;
  if (key === StorageKeys.ASYNC_PINCODE) return hashPincode(text);
  return key === StorageKeys.APPLE_ID ? keepFullName(text) : text;
};

const removeLock = () => {
  keyValue.remove(StorageKeys.ASYNC_LOCK_TYPE);
  keyValue.remove(StorageKeys.ASYNC_BIOMETRIC);
};

const remove = (key: string) => {
  readable.delete(key);
  keyValue.remove(key);
};

const set = (key: string, text: string) => {
  const reduced = reduce(key, text);
  readable.set(key, reduced);
  try {
    keyValue.set(key, encrypt(key, reduced));
    return true;
  } catch {
    // without a working keystore a credential lives for this run only, never in the clear
    keyValue.remove(key);
    return false;
  }
};

const get = (key: string) => {
  const known = readable.get(key);
  if (known !== undefined) return known;
  const stored = keyValue.get(key);
  if (stored === undefined) return undefined;
  let text: string | undefined;
  try {
    text = decrypt(key, stored);
  } catch {
    return undefined; // the keystore may answer the next time
  }
  if (text === undefined) {
    remove(key);
    if (key === StorageKeys.ASYNC_PINCODE) removeLock();
    return undefined;
  }
  readable.set(key, text);
  return text;
};

/** Earlier versions stored credentials in the clear. */
const protectClearValues = () => {
  for (const key of credentialKeys) {
    const stored = keyValue.get(key);
    if (stored === undefined || isEncrypted(stored)) continue;
    const reduced = reduce(key, stored);
    readable.set(key, reduced);
    try {
      keyValue.set(key, encrypt(key, reduced));
    } catch {
      // the next start tries again; removing the value would sign the user out
    }
  }
};

protectClearValues();
// nobody could open a lock that has lost its PIN: one that can never be read goes here, before the lock is drawn
get(StorageKeys.ASYNC_PINCODE);
if (!keyValue.get(StorageKeys.ASYNC_PINCODE)) removeLock();

/** Tokens, the PIN and the Apple name: encrypted on the device, in the clear only in memory. */
export const credentials = { has: (key: string) => credentialKeys.includes(key), get, set, remove };
