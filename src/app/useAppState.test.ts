/*
 * Plays sequences of app states into useAppState and counts how often it reports that the user
 * left. A face prompt alone makes the app inactive and must not count; going on to the background
 * counts once, even during a prompt.
 */
import { renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { biometrics } from '@/platform/biometrics';

import { useAppState } from './useAppState';

const watch = jest.spyOn(AppState, 'addEventListener');
const isAsking = jest.spyOn(biometrics, 'isAsking');

it.each<[string, boolean, AppStateStatus[], number]>([
  ['another app opens', false, ['inactive', 'background', 'active'], 1],
  ['the phone asks for a face', true, ['inactive', 'active'], 0],
  ['the user leaves the app while the phone asks', true, ['inactive', 'background', 'active'], 1],
])('%s', async (_what, asks, states, times) => {
  // The hook reads this when its effect runs, so it is set before the render.
  AppState.currentState = 'active';
  isAsking.mockReturnValue(asks);
  const onLeave = jest.fn();
  const onReturn = jest.fn(async () => {});
  await renderHook(() => useAppState({ onLeave, onReturn }));
  // The listener that the hook has just registered.
  const change = watch.mock.lastCall![1];
  states.forEach((state) => change(state));
  expect(onLeave).toHaveBeenCalledTimes(times);
});
