/*
 * Runs the real storage, encryption, keyring and PIN code over two faked platform modules, a
 * keystore and a key-value device. The fakes live in variables outside the module registry, so
 * they outlast start, which reloads the app's modules and thereby plays a restart. Tests change
 * the fakes between starts to lose a key, make the keystore fail or fill the device, then look at
 * what can be read and what the device really holds.
 */
import type * as StorageModule from './storage';

/**
 * key belongs to the first keyring, newKey to the one that passes a service name. fails makes
 * reading throw for both, unless takesNewKeys lets the second one through.
 */
let keystore: { key: string | null; newKey: string | null; fails: boolean; takesNewKeys: boolean };
let device: Map<string, string>;
let isFull: boolean;

// Unlike jest.mock, doMock is not hoisted, so the factories may use the variables above. It has to
// run before start first loads the storage.
jest.doMock('@/platform/secureKey', () => ({
  secureKey: {
    get: (service?: string) => {
      if (keystore.fails && !(service && keystore.takesNewKeys)) throw new Error('Keystore is busy');
      return service ? keystore.newKey : keystore.key;
    },
    set: (key: string, service?: string) => {
      keystore[service ? 'newKey' : 'key'] = key;
    },
  },
}));
jest.doMock('@/platform/keyValue', () => ({
  keyValue: {
    get: (key: string) => device.get(key),
    set: (key: string, text: string) => {
      if (isFull) throw new Error('No space is left');
      device.set(key, text);
    },
    remove: (key: string) => void device.delete(key),
  },
}));

/** The app as it comes up with what the device holds. */
const start = () => {
  // Drops the decrypted values, the unsaved texts and the known keys held in module memory, so
  // that later reads must come from the device.
  jest.resetModules();
  return jest.requireActual<typeof StorageModule>('./storage');
};

beforeEach(() => {
  keystore = { key: null, newKey: null, fails: false, takesNewKeys: false };
  device = new Map();
  isFull = false;
});

test('tokens survive a restart and never reach the device in the clear', () => {
  start().storage.set('access_token', 'secret-token');
  expect([...device.values()].join()).not.toContain('secret-token');
  expect(start().storage.get('access_token')).toBe('secret-token');
});

test('a PIN is stored as a hash that only its digits match', () => {
  const { storage, verifyPincode } = start();
  expect(verifyPincode('1234')).toBe(false);
  storage.set('pincode', '1234');
  // The stored form is "1000.", 32 hex digits of salt, a dot and 64 hex digits of hash: 102
  // characters, not ending in the digits entered.
  expect(storage.get('pincode')).toMatch(/^(?!.*1234$).{60,}/);
  const restarted = start();
  expect([restarted.verifyPincode('1234'), restarted.verifyPincode('1235')]).toEqual([true, false]);
  restarted.storage.remove('pincode');
  expect(restarted.verifyPincode('1234')).toBe(false);
});

test('credentials of an earlier version are protected at the first start', () => {
  const apple = { fullName: { givenName: 'Sara' }, identityToken: 'apple-secret' };
  device = new Map([
    ['access_token', 'old-token'],
    ['pincode', '4821'],
    ['lock_type', 'entire'],
    ['APPLE_ID', JSON.stringify(apple)],
  ]);
  // Loading alone must protect the old values; nothing is read through storage before the device
  // is inspected.
  start();
  const kept = [...device.values()];
  // Compares whole values, since the random hex of an encrypted text may contain these four digits
  // by chance.
  expect(kept).not.toContain('4821');
  expect(kept.join()).not.toMatch(/old-token|Sara|apple-secret/);
  const { storage, verifyPincode } = start();
  expect(storage.get('access_token')).toBe('old-token');
  expect(storage.get('APPLE_ID')).toBe(JSON.stringify({ fullName: apple.fullName }));
  expect([verifyPincode('4821'), storage.get('lock_type')]).toEqual([true, 'entire']);
});

test('on another phone the credentials and the lock are gone', () => {
  const { storage } = start();
  storage.set('access_token', 'token');
  storage.set('pincode', '1234');
  storage.set('lock_type', 'entire');
  storage.set('biometric', 'true');
  // The device's data is still there but its key is gone, so no stored credential can be decrypted
  // any more.
  keystore.key = null;
  const restored = start().storage;
  // before anybody has asked for the PIN
  expect(['lock_type', 'biometric', 'pincode', 'access_token'].map(restored.get)).toEqual([
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
  // Unreadable values are removed, not just hidden: the PIN and lock settings while loading, the
  // token when it is read.
  expect(device.size).toBe(0);
});

test('a keystore that fails for a moment signs nobody out', () => {
  start().storage.set('access_token', 'token');
  keystore.fails = true;
  const { storage } = start();
  // A failing keystore reads as undefined, but the encrypted text stays on the device and the
  // failure is not remembered as an answer.
  expect(storage.get('access_token')).toBeUndefined();
  keystore.fails = false;
  expect(storage.get('access_token')).toBe('token');
});

test('a PIN is compared as soon as the keystore answers again, however often it has failed', () => {
  start().storage.set('pincode', '1234');
  keystore.fails = true;
  const { storage, isWithheld, verifyPincode } = start();
  // Twenty reads exceed the ten tries after which the keyring stops asking for a second.
  // isWithheld and verifyPincode wake it first, so the answer below needs no waiting.
  for (let i = 0; i < 20; i += 1) storage.get('pincode');
  expect(isWithheld('pincode')).toBe(true);
  keystore.fails = false;
  expect([isWithheld('pincode'), verifyPincode('1234')]).toEqual([false, true]);
});

test('whoever signs in when the old key is lost for good stays signed in, and may set a new PIN', () => {
  const { storage } = start();
  storage.set('access_token', 'old token');
  storage.set('pincode', '1234');
  keystore.fails = true;
  keystore.takesNewKeys = true;

  const broken = start();
  expect([broken.storage.get('access_token'), broken.verifyPincode('1234')]).toEqual([undefined, false]);
  // The PIN is on the device but cannot be read; a refresh token was never stored, so it counts as
  // absent, not withheld.
  expect(['pincode', 'refresh_token'].map(broken.isWithheld)).toEqual([true, false]);
  // The first keyring throws, so encryption falls back to the second, whose key a later start can
  // still read.
  broken.storage.set('access_token', 'new token');
  expect(start().storage.get('access_token')).toBe('new token');
  // The old PIN was encrypted with the first key and stays withheld until a new one overwrites it.
  expect(start().isWithheld('pincode')).toBe(true);

  broken.storage.set('pincode', '4321');
  const healed = start();
  expect([healed.verifyPincode('4321'), healed.isWithheld('pincode')]).toEqual([true, false]);
});

test('an upgrade waits for the keystore', () => {
  device.set('access_token', 'old-token');
  keystore.fails = true;
  // Encrypting fails at this start, so the clear text is left in place; removing it would sign the
  // user out. The next start finishes the work.
  expect(start().storage.get('access_token')).toBe('old-token');
  keystore.fails = false;
  expect(start().storage.get('access_token')).toBe('old-token');
  expect(device.get('access_token')).not.toContain('old-token');
});

test('a credential that cannot be encrypted lives in memory only', () => {
  keystore.fails = true;
  const { storage } = start();
  storage.set('access_token', 'token');
  expect(storage.get('access_token')).toBe('token');
  // The write that cannot be encrypted also removes the key from the device, so no clear text is
  // left behind.
  expect(device.size).toBe(0);
});

test('what a full storage does not take lives for this run', () => {
  const { storage } = start();
  storage.set('theme', 'dark');
  isFull = true;
  expect([storage.set('theme', 'light'), storage.set('access_token', 'token')]).toEqual([false, false]);
  expect(['theme', 'access_token'].map(storage.get)).toEqual(['light', 'token']);
  // The older "dark" is still on the device, because the failed write lived in module memory
  // alone.
  expect(start().storage.get('theme')).toBe('dark');
});
