/*
 * Runs useNow on a fake clock, to see that its value changes at the turn of the minute and as soon
 * as the app becomes active. The listener given to AppState is caught, so that the test can play
 * the return itself.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { useNow } from './useNow';

const minutes = (count: number) => count * 60_000;
const noon = Date.UTC(2027, 0, 1, 12);

let comeBack: (state: AppStateStatus) => void;

beforeEach(() => {
  // 45 seconds past noon: the first tick is due after 15 seconds, a quarter of a minute, not after
  // a whole one.
  jest.useFakeTimers({ now: noon + minutes(0.75) });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    comeBack = listener;
    return { remove: () => {} };
  });
});
afterEach(() => jest.useRealTimers());

test('the time moves on with the minutes of the clock, and at once when the app comes back', async () => {
  const { result } = await renderHook(useNow);
  expect(result.current).toBe(noon + minutes(0.75));
  await act(() => jest.advanceTimersByTime(minutes(0.25)));
  expect(result.current).toBe(noon + minutes(1));
  await act(() => jest.advanceTimersByTime(minutes(2)));
  expect(result.current).toBe(noon + minutes(3));

  // timers stand still while the phone sleeps
  jest.setSystemTime(noon + minutes(600));
  // Setting the system time fires no timers, so only this call can bring the new time to the hook.
  await act(() => comeBack('active'));
  expect(result.current).toBe(noon + minutes(600));
});
