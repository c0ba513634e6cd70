import { subscribe, unsubscribe } from 'node:diagnostics_channel';

import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement } from 'react';

import { storage, verifyPincode } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { checkJwtIsExist } from '@/core/utils/account';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readCachedJson, writeUserJson } from '@/data/cache/snapshots';
import { idpBaseURL } from '@/data/requests/addresses';
import { Get, Post } from '@/data/requests/http';
import { configureRequestQueue } from '@/data/requests/queue';
import { readRecord } from '@/data/requests/readers';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';

import { formerPush } from './formerPush';
import { logOutFunction } from './logout';
import { useIsSignedIn } from './owner';
import { refreshToken } from './tokens';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

const sentPaths: string[] = [];
const notePath = (message: unknown) => sentPaths.push((message as { request: { path: string } }).request.path);
const countSent = (path: string) => sentPaths.filter((sent) => sent === path).length;

beforeAll(async () => {
  subscribe('http.client.request.start', notePath);
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  await startBackend();
});
afterAll(() => {
  unsubscribe('http.client.request.start', notePath);
  stopBackend();
});
beforeEach(() => {
  sentPaths.length = 0;
});
afterEach(async () => {
  await logOutFunction();
  await switchBackend('reset');
  queryClient.clear();
});

const getProfile = async () => {
  const { data } = await Get({ url: '/profile/v1/me', customBaseUrl: idpBaseURL }).promise;
  return { data: readRecord(data) };
};

/** What a feature does: fetch, keep a snapshot, cache. */
const loadProfile = () =>
  queryClient.fetchQuery({
    queryKey: QUERY_KEYS.user.profile,
    queryFn: async () => {
      const { data } = await getProfile();
      writeUserJson('cached_user_profile', data);
      return data;
    },
  });

const openProfile = () =>
  renderHook(
    () => ({
      isSignedIn: useIsSignedIn(),
      profile: useQuery({ queryKey: QUERY_KEYS.user.profile, queryFn: getProfile }),
    }),
    {
      wrapper: ({ children }) => createElement(QueryClientProvider, { client: queryClient }, children),
    },
  );

const delay = (method: string, path: string, milliseconds: number) =>
  switchBackend('answers', { method, path, delay: milliseconds });

/** Settles when every answer delayed by less than this has arrived. */
const afterAllAnswers = async () => {
  await delay('GET', '/app/api/v1/pub/dynamic-values', 400);
  await Get({ url: '/dynamic-values', isPublic: true }).promise;
};

it('refreshes an expired token once for twenty requests and answers them all', async () => {
  await signIn('sara');
  await switchBackend('expire');

  const replies = await Promise.all(Array.from({ length: 20 }, getProfile));

  expect(replies.map(({ data }) => data?.display_name)).toEqual(Array(20).fill('sara'));
  expect(countSent('/account/v1/refresh-token')).toBe(1);
  expect(checkJwtIsExist()).toBe(true);
});

it('signs out when the refresh is refused, and every request fails with its own refusal', async () => {
  await signIn('sara');
  await switchBackend('expire', { refresh: true });
  await delay('POST', '/account/v1/refresh-token', 100);

  const replies = await Promise.allSettled([getProfile(), getProfile(), getProfile()]);

  for (const reply of replies) expect(reply).toMatchObject({ status: 'rejected', reason: { status: 401 } });
  expect(checkJwtIsExist()).toBe(false);
  expect(countSent('/account/v1/refresh-token')).toBe(1);
});

it.each([
  ['breaks off', { cut: 'before' }, 0],
  ['fails at the server', { status: 503 }, 503],
])('stays signed in when the refresh %s, and tells that failure', async (_how, answer, status) => {
  await signIn('sara');
  await switchBackend('expire');
  await switchBackend('answers', { method: 'POST', path: '/account/v1/refresh-token', ...answer });
  await expect(getProfile()).rejects.toMatchObject({ status });
  expect(checkJwtIsExist()).toBe(true);
  expect((await getProfile()).data?.display_name).toBe('sara');
});

it('gives whoever signs in while the servers hear of a sign-out nothing of the former lock', async () => {
  await signIn('sara');
  storage.set(StorageKeys.ASYNC_FCM_TOKEN, 'push-token');
  storage.set(StorageKeys.ASYNC_PINCODE, '1234');
  await delay('DELETE', '/app/api/v1/notifications/register', 300);
  const ended = logOutFunction();
  await signIn('reza');
  expect(verifyPincode('1234')).toBe(false);
  storage.set(StorageKeys.ASYNC_PINCODE, '5678');
  await ended;
  expect(verifyPincode('5678')).toBe(true);
  expect((await getProfile()).data?.display_name).toBe('reza');
  storage.remove(StorageKeys.ASYNC_FCM_TOKEN);
});

it('leaves nothing of a user who signs out while requests are under way', async () => {
  await signIn('sara');
  await loadProfile();
  // as an earlier version has left it
  const unnoted = ['cached_portfolio_list', StorageKeys.ASYNC_NOTIFICATION_PREFERENCES_CACHE];
  unnoted.forEach((key) => storage.set(key, '[]'));
  queryClient.setQueryData(QUERY_KEYS.public.trendsHot(true), ['liked by sara']);
  queryClient.setQueryData(QUERY_KEYS.app.stories(true), ['seen by sara']);
  queryClient.setQueryData(QUERY_KEYS.market.headerBase, 'of everybody');
  await delay('GET', '/profile/v1/me', 200);
  const late = queryClient.fetchQuery({ queryKey: QUERY_KEYS.user.loyalty, queryFn: loadProfile });
  // a change made in advance, which the feature takes back when its request fails
  await delay('POST', '/app/api/v1/watchlist', 200);
  const undone = Post({ url: '/watchlist', body: {} }).promise.catch((failure: unknown) => {
    queryClient.setQueryData(QUERY_KEYS.user.alarms, ['an alarm of sara']);
    writeUserJson('cached_user_alarms', ['an alarm of sara']);
    throw failure;
  });

  const outcomes = Promise.allSettled([late, undone]);
  await logOutFunction();

  expect(await outcomes).toMatchObject([{ status: 'rejected' }, { reason: { message: 'canceled', status: -1 } }]);
  await afterAllAnswers();
  const cached = queryClient.getQueryCache().findAll({ predicate: ({ state }) => state.data !== undefined });
  expect(cached.map(({ queryKey }) => queryKey)).toEqual([QUERY_KEYS.market.headerBase]);
  expect(readCachedJson('cached_user_profile')).toBeUndefined();
  expect(readCachedJson('cached_user_alarms')).toBeUndefined();
  expect(unnoted.map(storage.get)).toEqual([undefined, undefined]);
  expect(checkJwtIsExist()).toBe(false);
});

it('empties the screens that are open, and asks once more for whoever is signed in now', async () => {
  await signIn('sara');
  const { result, unmount } = await openProfile();
  await waitFor(() => expect(result.current.profile.data?.data?.display_name).toBe('sara'));
  expect(result.current.isSignedIn).toBe(true);

  await act(() => logOutFunction());
  await waitFor(() => expect(result.current.profile.error).toMatchObject({ status: 401 }));
  expect(result.current).toMatchObject({ isSignedIn: false, profile: { data: undefined } });
  expect(countSent('/profile/v1/me')).toBe(2);

  await act(() => signIn('reza'));
  await waitFor(() => expect(result.current.profile.data?.data?.display_name).toBe('reza'));
  await unmount();
});

const registration = '/app/api/v1/notifications/register';
const renewal = { method: 'POST', path: '/account/v1/refresh-token' };

it.each<[string, () => unknown, number, string]>([
  ['the server hears of that before the sign-in ends there', () => delay('DELETE', registration, 300), 1, 'stopped'],
  ['also when the access token has run out', () => switchBackend('expire'), 2, 'stopped'],
  [
    'also when new tokens were on their way',
    async () => {
      await switchBackend('expire');
      await switchBackend('answers', { ...renewal, delay: 300 });
      refreshToken().catch(() => {});
    },
    2,
    'stopped',
  ],
  [
    'the phone sees to that when the sign-in had run out',
    () => switchBackend('expire', { refresh: true }),
    1,
    'goes on',
  ],
  [
    'the phone sees to that when the new tokens get lost',
    async () => {
      await switchBackend('expire');
      await switchBackend('answers', { ...renewal, cut: 'after' });
    },
    1,
    'goes on',
  ],
  [
    'the phone sees to that when the server is out of reach',
    () => switchBackend('answers', { method: 'DELETE', path: registration, cut: 'before' }),
    1,
    'goes on',
  ],
])('whoever signs out gets no more push messages: %s', async (_how, happen, times, state) => {
  await signIn('sara');
  storage.set(StorageKeys.ASYNC_FCM_TOKEN, 'push-token');
  await happen();
  await logOutFunction();
  expect(countSent(registration)).toBe(times);
  expect(await formerPush.read()).toBe(state);
  storage.remove(StorageKeys.ASYNC_FCM_TOKEN);
});

it('sends push messages on after a sign-in that the server has ended', async () => {
  await signIn('sara');
  formerPush.forget();
  storage.set(StorageKeys.ASYNC_FCM_TOKEN, 'push-token');
  await switchBackend('expire', { refresh: true });
  await expect(getProfile()).rejects.toMatchObject({ status: 401 });
  expect(checkJwtIsExist()).toBe(false);
  expect(countSent(registration)).toBe(0);
  expect(await formerPush.read()).toBeUndefined();
  storage.remove(StorageKeys.ASYNC_FCM_TOKEN);
});

it('ends the sign-in on the server and unregisters from push messages, but waits for neither longer than four seconds', async () => {
  await signIn('sara');
  storage.set(StorageKeys.ASYNC_FCM_TOKEN, 'push-token');
  await delay('DELETE', '/app/api/v1/notifications/register', 60_000);
  await delay('POST', '/account/v1/logout', 60_000);
  const begun = Date.now();
  await logOutFunction();
  expect(Date.now() - begun).toBeLessThan(4500);
  expect(countSent('/app/api/v1/notifications/register')).toBe(1);
  expect(countSent('/account/v1/logout')).toBe(1);
  expect(checkJwtIsExist()).toBe(false);
  expect(storage.get(StorageKeys.ASYNC_FCM_TOKEN)).toBe('push-token');
  storage.remove(StorageKeys.ASYNC_FCM_TOKEN);
});

it.each([
  ['new tokens', undefined],
  ['a refusal', 401],
])('ignores %s for the former user after somebody else has signed in', async (_what, status) => {
  await signIn('sara');
  await switchBackend('answers', { method: 'POST', path: '/account/v1/refresh-token', delay: 200, status });
  const late = refreshToken().catch(() => 'failed');
  await logOutFunction();
  await signIn('reza');
  const token = storage.get(StorageKeys.ASYNC_ACCESS_TOKEN);

  expect(await late).toBe('failed');

  expect(storage.get(StorageKeys.ASYNC_ACCESS_TOKEN)).toBe(token);
  expect((await getProfile()).data?.display_name).toBe('reza');
});
