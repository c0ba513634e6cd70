import { captureException } from '@sentry/react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { queryClient } from '@/data/cache/queryClient';

import { warmUpCaches } from './warmUpCaches';

// a declaration: the mocks below are moved above it
function mockFailingQuery(name: string) {
  return () => ({ queryKey: [name], queryFn: () => Promise.reject(new Error(name)) });
}
jest.mock('@/data/remoteConfig', () => ({ getFilterQueryOptions: mockFailingQuery('configuration') }));
jest.mock('@/features/profile', () => ({ getUserProfileQueryOptions: mockFailingQuery('profile') }));
jest.mock('@/features/watchlist', () => ({ getDefaultWatchlistQueryOptions: mockFailingQuery('watchlist') }));

afterEach(() => queryClient.clear());

const reports = () =>
  jest
    .mocked(captureException)
    .mock.calls.map(([error, context]) => [(error as Error).message, context && 'tags' in context && context.tags]);

it('reports each failure by its stage and keeps the chosen preferences', async () => {
  storage.set(StorageKeys.ASYNC_ACCESS_TOKEN, 'x');
  storage.set(StorageKeys.ASYNC_REFRESH_TOKEN, 'x');
  storage.set(StorageKeys.ASYNC_NOTIF_PRICE, 'false');

  await warmUpCaches();

  expect(reports()).toEqual([
    ['watchlist', { 'app.lifecycle.stage': 'splash.warmup.watchlist' }],
    ['configuration', { 'app.lifecycle.stage': 'splash.warmup.market' }],
    ['profile', { 'app.lifecycle.stage': 'splash.warmup.profile' }],
  ]);
  expect(storage.get(StorageKeys.ASYNC_NOTIF_BREAKING)).toBe('true');
  expect(storage.get(StorageKeys.ASYNC_NOTIF_PRICE)).toBe('false');
});
