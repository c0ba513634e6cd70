import { storage } from '@/core/storage/storage';

import { queryClient } from './cache/queryClient';
import { writeCachedJson } from './cache/snapshots';
import { getFilterQueryOptions } from './remoteConfig';
import { startBackend, stopBackend, switchBackend } from './testing/localBackend';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

const HOUR = 3_600_000;

beforeAll(startBackend);
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const load = () => queryClient.fetchQuery(getFilterQueryOptions());
const answerWith = (body: object) =>
  switchBackend('answers', { method: 'GET', path: '/app/api/v1/pub/dynamic-values', body });

it.each([
  ['in its envelope', { status: 'success', data: { search_public_api_key: 'key' } }],
  ['bare', { search_public_api_key: 'key' }],
])('takes the configuration %s and keeps it for the next start', async (_how, body) => {
  await answerWith(body);
  await expect(load()).resolves.toEqual({ search_public_api_key: 'key' });
  queryClient.clear();
  await answerWith({ search_public_api_key: 'newer' });
  await expect(load()).resolves.toEqual({ search_public_api_key: 'key' });
  await switchBackend('reset');
});

it('refuses what is no configuration, and keeps the last good one', async () => {
  writeCachedJson('cached_filters', { market_keys_query: {} });
  storage.set('cached_filters_updated_at', String(Date.now() - 25 * HOUR));
  await answerWith({ fear_greed_translations: [] });
  await expect(load()).rejects.toThrow('Invalid dynamic values response');
  expect(queryClient.getQueryData(getFilterQueryOptions().queryKey)).toEqual({ market_keys_query: {} });
  expect(storage.get('cached_filters')).toBe('{"market_keys_query":{}}');
});

it('asks again when the stored time lies in the future', async () => {
  writeCachedJson('cached_filters', { market_keys_query: {} });
  storage.set('cached_filters_updated_at', String(Date.now() + HOUR));
  await answerWith({ search_public_api_key: 'new' });
  await expect(load()).resolves.toEqual({ search_public_api_key: 'new' });
});
