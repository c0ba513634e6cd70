import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';

import { getPageHeaders } from './authorization';

jest.mock('@/core/config', () => {
  const { config } = jest.requireActual('@/data/testing/localBackend').settings;
  return { config: { ...config, siteHost: 'https://www.qevlora.app' } };
});

const page = 'https://hub.qevlora.app/t/5';
const getToken = () => storage.get(StorageKeys.ASYNC_ACCESS_TOKEN);

beforeAll(startBackend);
beforeEach(async () => {
  await signIn();
  await switchBackend('expire');
});
afterAll(stopBackend);
afterEach(() => queryClient.clear());

it('signs the user in with a new token when theirs has run out', async () => {
  const former = getToken();
  const headers = await getPageHeaders(page);
  expect(getToken()).not.toBe(former);
  expect(headers).toEqual({ Authorization: `Bearer ${getToken()}` });
});

it('opens the page with the token that is there when no answer comes', async () => {
  await switchBackend('answers', { method: 'GET', path: '/profile/v1/me', delay: 10_000 });
  const begun = Date.now();
  expect(await getPageHeaders(page)).toEqual({ Authorization: `Bearer ${getToken()}` });
  expect(Date.now() - begun).toBeLessThan(5000);
});

it('tells other pages nothing', async () => {
  expect(await getPageHeaders('https://evil.example/')).toBeUndefined();
});
