import { bytesToHex, hexToBytes } from '@noble/ciphers/utils.js';

import { randomBytes } from '@/platform/randomBytes';
import { secureKey } from '@/platform/secureKey';

// Every request and many a drawing asks for a token. A keystore that fails again and again is left alone in between.
const FIRST_TRIES = 10;
const REST_MS = 1000;

/** One key of the phone's keystore, with the mark of what it has encrypted. */
export const createKeyring = (mark: string, service?: string) => {
  let known: Uint8Array | undefined;
  let failures = 0;
  let failedAt = 0;
  const ask = () => {
    if (failures >= FIRST_TRIES && performance.now() - failedAt < REST_MS) throw new Error('The keystore fails');
    try {
      const kept = secureKey.get(service);
      failures = 0;
      return kept;
    } catch (error) {
      failures += 1;
      failedAt = performance.now();
      throw error;
    }
  };
  const find = () => {
    const kept = known ? null : ask();
    if (kept) known = hexToBytes(kept);
    return known;
  };
  const create = () => {
    const key = randomBytes(32);
    secureKey.set(bytesToHex(key), service);
    known = key;
    return key;
  };
  const wake = () => {
    failedAt = -Infinity;
  };
  return { mark, find, findOrCreate: () => find() ?? create(), wake };
};
