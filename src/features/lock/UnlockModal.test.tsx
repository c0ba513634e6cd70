import { act, render, screen, userEvent } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { biometrics } from '@/platform/biometrics';

import { appLock } from './appLock';
import { UnlockModal } from './components/UnlockModal';

jest.mock('@/platform/biometrics', () => ({
  biometrics: {
    findSensor: jest.fn(async (): Promise<'finger' | undefined> => 'finger'),
    recognise: jest.fn(async () => 'refused'),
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
