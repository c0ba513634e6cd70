/*
 * Leaves the opened settings once under each lock scope: under 'portfolio' going to the background
 * brings the PIN question back, under 'entire' it does not.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { appLock } from './appLock';
import { useSettingsGuard } from './useSettingsGuard';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

it.each([
  ['covered again, where only the portfolio is locked', 'portfolio', true],
  ['open behind the lock of the whole app', 'entire', false],
] as const)('settings that somebody has left are %s', async (_how, scope, isCovered) => {
  // The listeners are kept here so that the test can report 'background' itself.
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener);
    return { remove: () => {} };
  });
  // The PIN has to be set before the hook renders, because the guard reads it once as its first
  // state.
  appLock.setPincode('1234');
  appLock.setScope(scope);
  const { result } = await renderHook(useSettingsGuard);
  expect(result.current.isAsking).toBe(true);
  await act(() => result.current.open());
  expect(result.current.isAsking).toBe(false);
  await act(() => listeners.forEach((listener) => listener('background')));
  expect(result.current.isAsking).toBe(isCovered);
});
