import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';

import { randomBytes } from '@/platform/randomBytes';
import { secureKey } from '@/platform/secureKey';

const MARK = 'encrypted.1:';
const NONCE_LENGTH = 24;

let encryptionKey: Uint8Array | undefined;

const findKey = () => {
  const key = encryptionKey ? null : secureKey.get();
  if (key) encryptionKey = hexToBytes(key);
  return encryptionKey;
};

const createKey = () => {
  const key = randomBytes(32);
  secureKey.set(bytesToHex(key));
  encryptionKey = key;
  return key;
};

export const isEncrypted = (text: string) => text.startsWith(MARK);

/** The name is sealed in, so that a value moved to another name does not open. Throws when the keystore fails. */
export const encrypt = (name: string, text: string) => {
  const nonce = randomBytes(NONCE_LENGTH);
  const cipher = xchacha20poly1305(findKey() ?? createKey(), nonce, utf8ToBytes(name));
  return MARK + bytesToHex(nonce) + bytesToHex(cipher.encrypt(utf8ToBytes(text)));
};

/** Undefined when the text can never be read again. Throws when the keystore fails for the moment. */
export const decrypt = (name: string, encrypted: string) => {
  const key = findKey();
  if (!key) return undefined;
  try {
    const bytes = hexToBytes(encrypted.slice(MARK.length));
    const cipher = xchacha20poly1305(key, bytes.subarray(0, NONCE_LENGTH), utf8ToBytes(name));
    return bytesToUtf8(cipher.decrypt(bytes.subarray(NONCE_LENGTH)));
  } catch {
    return undefined;
  }
};
