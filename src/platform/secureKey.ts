import * as SecureStore from 'expo-secure-store';

import type { SecureKey } from './secureKey.types';

const NAME = 'storage_key';

export const secureKey: SecureKey = {
  get: () => SecureStore.getItem(NAME),
  set: (key) =>
    // push messages start the app while the phone is locked; a copy on another phone must not open the data
    SecureStore.setItem(NAME, key, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }),
};
