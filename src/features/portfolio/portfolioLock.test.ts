import { AppState, type AppStateStatus } from 'react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { biometrics } from '@/platform/biometrics';

import { portfolioLock } from './portfolioLock';

const changed = jest.spyOn(AppState, 'addEventListener').mock.lastCall![1];
const isAsking = jest.spyOn(biometrics, 'isAsking');

it.each<[string, boolean, AppStateStatus[], boolean]>([
  ['stays open while the phone asks for a face', true, ['inactive', 'active'], false],
  ['locks when the user leaves the app', false, ['inactive', 'background', 'active'], true],
])('%s', (_what, asks, states, isDue) => {
  storage.set(StorageKeys.ASYNC_LOCK_TYPE, 'portfolio');
  portfolioLock.open();
  isAsking.mockReturnValue(asks);
  states.forEach((state) => changed(state));
  expect(portfolioLock.isDue()).toBe(isDue);
});
