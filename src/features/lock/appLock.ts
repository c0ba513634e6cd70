import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

const { ASYNC_PINCODE, ASYNC_BIOMETRIC, ASYNC_LOCK_TYPE } = StorageKeys;

/** What the PIN guards: the whole app, or only the portfolio. */
export type LockScope = 'entire' | 'portfolio';

/** The stored lock. There is a scope, and unlocking by face or finger, only while there is a PIN. */
export const appLock = {
  hasPincode: () => !!storage.get(ASYNC_PINCODE),
  usesBiometrics: () => !!storage.get(ASYNC_BIOMETRIC),
  getScope: (): LockScope => (storage.get(ASYNC_LOCK_TYPE) === 'portfolio' ? 'portfolio' : 'entire'),

  setPincode: (code: string) => {
    storage.set(ASYNC_PINCODE, code);
    storage.set(ASYNC_LOCK_TYPE, 'entire');
  },
  // the scope goes first: should the app end in between, nothing is locked without a PIN
  removePincode: () => [ASYNC_LOCK_TYPE, ASYNC_BIOMETRIC, ASYNC_PINCODE].forEach(storage.remove),
  setBiometrics: (isOn: boolean) => {
    if (isOn) storage.set(ASYNC_BIOMETRIC, 'true');
    else storage.remove(ASYNC_BIOMETRIC);
  },
  setScope: (scope: LockScope) => {
    if (appLock.hasPincode()) storage.set(ASYNC_LOCK_TYPE, scope);
  },
};
