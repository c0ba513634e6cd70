import { act, render, screen, userEvent } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { ThemeProvider } from '@/core/theme/theme';
import { persistAuthTokenPayload } from '@/data/session/tokens';
import { biometrics } from '@/platform/biometrics';
import { keyValue } from '@/platform/keyValue';

import { appLock } from './appLock';
import { UnlockModal } from './components/UnlockModal';

jest.mock('@/platform/biometrics', () => ({
  biometrics: {
    findSensor: jest.fn(async (): Promise<'finger' | undefined> => 'finger'),
    recognise: jest.fn(async () => 'refused'),
  },
}));
jest.mock('@/platform/secureKey', () => ({
  secureKey: {
    get: () => {
      throw new Error('Keystore is broken');
    },
  },
}));
const mockToast = jest.fn();
jest.mock('@/ui/toast/toast', () => ({ useToast: () => mockToast }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const showLock = async () => {
  const onUnlock = jest.fn();
  await render(
    <LanguageProvider>
      <ThemeProvider>
        <UnlockModal onUnlock={onUnlock} />
      </ThemeProvider>
    </LanguageProvider>,
  );
  return onUnlock;
};

const type = async (code: string) => {
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  for (const digit of code) await user.press(screen.getByRole('button', { name: digit }));
  await act(() => jest.advanceTimersByTime(100));
};

it('opens at the last digit of the PIN, and starts afresh after a wrong one', async () => {
  appLock.setPincode('1234');
  const onUnlock = await showLock();
  await type('1235');
  expect(mockToast).toHaveBeenCalledTimes(1);
  await type('123');
  expect(onUnlock).not.toHaveBeenCalled();
  await type('4');
  expect(onUnlock).toHaveBeenCalledWith(true);
  expect(biometrics.recognise).not.toHaveBeenCalled();
});

describe('while the phone keeps the PIN back', () => {
  const press = (name: string) =>
    userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByRole('button', { name }));

  beforeEach(() => {
    appLock.removePincode();
    appLock.setBiometrics(false);
    storage.remove(StorageKeys.ASYNC_ACCESS_TOKEN);
    keyValue.set(StorageKeys.ASYNC_PINCODE, 'encrypted.1:00');
    storage.set(StorageKeys.ASYNC_LOCK_TYPE, 'entire');
    mockToast.mockClear();
  });

  it('calls no entry wrong, and lets people sign out after the third one', async () => {
    keyValue.set(StorageKeys.ASYNC_ACCESS_TOKEN, 'encrypted.1:00');
    storage.set(StorageKeys.ASYNC_FCM_TOKEN, 'push-token');
    const onUnlock = await showLock();
    await type('1234');
    await type('1234');
    const told = { type: 'warning', message: expect.stringContaining('فعلاً') };
    expect(mockToast.mock.calls).toEqual([[told], [told]]);
    await type('1234');
    expect(onUnlock).not.toHaveBeenCalled();
    await press('خروج از حساب');
    expect(onUnlock).toHaveBeenCalledWith(true);
    expect([appLock.hasPincode(), appLock.guardsAccount()]).toEqual([false, false]);
    expect(storage.get(StorageKeys.ASYNC_LOCK_TYPE)).toBeUndefined();
    // nobody can tell the server: the phone has to see to it
    expect(storage.get('former_push')).toBe('goes on');
  });

  it.each([
    ['goes with the sign-in that is kept back, too', 'encrypted.1:00', false],
    ['stays when a guest has set it', undefined, true],
  ])('the lock %s, once somebody signs in', async (_what, formerToken, stays) => {
    if (formerToken) keyValue.set(StorageKeys.ASYNC_ACCESS_TOKEN, formerToken);
    persistAuthTokenPayload({ access_token: 'new', refresh_token: 'new' });
    expect(appLock.hasPincode()).toBe(stays);
  });

  it('lets nobody past a PIN that can be read again', async () => {
    const onUnlock = await showLock();
    await type('123412341234');
    storage.set(StorageKeys.ASYNC_PINCODE, '1234');
    await press('برداشتن قفل');
    expect(onUnlock).not.toHaveBeenCalled();
    await type('4321');
    expect(mockToast).toHaveBeenLastCalledWith({ type: 'warning', message: 'رمز وارد شده اشتباه است' });
    await type('1234');
    expect(onUnlock).toHaveBeenCalledWith(true);
  });

  it('opens once the PIN turns out to be lost for good', async () => {
    const onUnlock = await showLock();
    await type('1234');
    // what the store does when it finds that out
    appLock.removePincode();
    await type('1234');
    expect(onUnlock).toHaveBeenCalledWith(true);
  });
});

it.each([
  ['on a phone without a sensor', undefined, true],
  ['while the finger does not open the lock', 'finger', false],
] as const)('clears what was typed with the last key %s', async (_when, sensor, usesBiometrics) => {
  jest.mocked(biometrics.findSensor).mockResolvedValue(sensor);
  appLock.setPincode('1234');
  appLock.setBiometrics(usesBiometrics);
  await showLock();
  await type('12');
  expect(screen.getByLabelText('2 / 4')).toBeTruthy();
  await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByText('x'));
  expect(screen.getByLabelText('0 / 4')).toBeTruthy();
});

it('asks for the finger once the user is back, when it appeared as they left', async () => {
  appLock.setPincode('1234');
  appLock.setBiometrics(true);
  jest.mocked(biometrics.recognise).mockResolvedValue('recognised');
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener);
    return { remove: () => {} };
  });

  const onUnlock = await showLock();
  expect(biometrics.recognise).not.toHaveBeenCalled();
  await act(() => listeners.forEach((listener) => listener('active')));
  expect(biometrics.recognise).toHaveBeenCalledTimes(1);
  expect(onUnlock).toHaveBeenCalledWith(true);
});
