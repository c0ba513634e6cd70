import { equalBytes } from '@noble/ciphers/utils.js';
import { pbkdf2 } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';

import { randomBytes } from '@/platform/randomBytes';

// About what a cheap phone hashes in a fifth of a second. No affordable number protects 10,000 possible PINs by
// itself: the hash is stored encrypted.
const ROUNDS = 1000;

const derive = (code: string, salt: Uint8Array, rounds: number) => pbkdf2(sha256, code, salt, { c: rounds, dkLen: 32 });

/** "1000.salt.hash" */
export const hashPincode = (code: string) => {
  const salt = randomBytes(16);
  return [ROUNDS, bytesToHex(salt), bytesToHex(derive(code, salt, ROUNDS))].join('.');
};

/** Compares in constant time. */
export const matchesPincode = (code: string, stored: string) => {
  const [rounds, salt, hash] = stored.split('.');
  return !!salt && !!hash && equalBytes(derive(code, hexToBytes(salt), Number(rounds)), hexToBytes(hash));
};
