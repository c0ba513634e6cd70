import type { SecureKey } from './secureKey.types';

const NAME = 'qevlora.storage_key';

/**
 * A browser has no keystore: the key lies beside the data it encrypts. That keeps credentials from being read at a
 * glance and lets the same code run here, but protects nothing from whoever can read this browser's storage.
 */
export const secureKey: SecureKey = {
  get: () => localStorage.getItem(NAME),
  set: (key) => localStorage.setItem(NAME, key),
};
