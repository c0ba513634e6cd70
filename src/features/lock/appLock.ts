import { isWithheld, storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

const { ASYNC_ACCESS_TOKEN, ASYNC_PINCODE, ASYNC_BIOMETRIC, ASYNC_LOCK_TYPE } = StorageKeys;

/** What the PIN guards: the whole app, or only the portfolio. */
export type LockScope = 'entire' | 'portfolio';

/** The stored lock. There is a scope, and unlocking by face or finger, only while there is a PIN. */
export const appLock = {
  hasPincode: () => !!storage.get(ASYNC_PINCODE) || appLock.isPincodeWithheld(),
  /** No entry is right or wrong then. */
  isPincodeWithheld: () => isWithheld(ASYNC_PINCODE),
  /** Also true for a sign-in that the phone keeps back. */
  guardsAccount: () => !!storage.get(ASYNC_ACCESS_TOKEN) || isWithheld(ASYNC_ACCESS_TOKEN),
  usesBiometrics: () => !!storage.get(ASYNC_BIOMETRIC),
  getScope: (): LockScope => (storage.get(ASYNC_LOCK_TYPE) === 'portfolio' ? 'portfolio' : 'entire'),

  /** Tells whether the PIN will still be there after a restart. */
  setPincode: (code: string) => {
    const isKept = storage.set(ASYNC_PINCODE, code);
    storage.set(ASYNC_LOCK_TYPE, 'entire');
    return isKept;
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
