import * as SecureStore from 'expo-secure-store';

import type { SecureKey } from './secureKey.types';

const NAME = 'storage_key';

const placeOf = (keychainService?: string) => (keychainService ? { keychainService } : {});

export const secureKey: SecureKey = {
  get: (service) => SecureStore.getItem(NAME, placeOf(service)),
  set: (key, service) =>
    SecureStore.setItem(NAME, key, {
      ...placeOf(service),
      // push messages start the app while the phone is locked; a copy on another phone must not open the data
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    }),
};
