import type { SecureKey } from './secureKey.types';

const nameOf = (service?: string) => ['qevlora.storage_key', service].filter(Boolean).join('.');

/**
 * A browser has no keystore: the key lies beside the data it encrypts. That keeps credentials from being read at a
 * glance and lets the same code run here, but protects nothing from whoever can read this browser's storage.
 */
export const secureKey: SecureKey = {
  get: (service) => localStorage.getItem(nameOf(service)),
  set: (key, service) => localStorage.setItem(nameOf(service), key),
};
