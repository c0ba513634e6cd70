import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';

import { randomBytes } from '@/platform/randomBytes';

import { createKeyring } from './keyring';

const NONCE_LENGTH = 24;

const first = createKeyring('encrypted.1:');
/** Some phones never again give out what they kept before a system update, but do keep something new. */
const second = createKeyring('encrypted.2:', 'second');

/** Whatever has failed before: the next question reaches the keystore. */
export const wakeKeystore = () => [first, second].forEach(({ wake }) => wake());

const findKeyring = (text: string) => [first, second].find(({ mark }) => text.startsWith(mark));

export const isEncrypted = (text: string) => !!findKeyring(text);

const chooseKey = () => {
  try {
    return { mark: first.mark, key: first.findOrCreate() };
  } catch {
    return { mark: second.mark, key: second.findOrCreate() };
  }
};

/** The name is sealed in, so that a value moved to another name does not open. Throws when the keystore fails. */
export const encrypt = (name: string, text: string) => {
  const { mark, key } = chooseKey();
  const nonce = randomBytes(NONCE_LENGTH);
  const cipher = xchacha20poly1305(key, nonce, utf8ToBytes(name));
  return mark + bytesToHex(nonce) + bytesToHex(cipher.encrypt(utf8ToBytes(text)));
};

/** Undefined when the text can never be read again. Throws when the keystore fails, for the moment or for ever. */
export const decrypt = (name: string, encrypted: string) => {
  const keyring = findKeyring(encrypted);
  const key = keyring?.find();
  if (!keyring || !key) return undefined;
  try {
    const bytes = hexToBytes(encrypted.slice(keyring.mark.length));
    const cipher = xchacha20poly1305(key, bytes.subarray(0, NONCE_LENGTH), utf8ToBytes(name));
    return bytesToUtf8(cipher.decrypt(bytes.subarray(NONCE_LENGTH)));
  } catch {
    return undefined;
  }
};
