import { storage } from '@/core/storage/storage';
import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';

import type { CoinPairsPage } from './api';
import { normalizeCoinPair } from './models';
import { getCoinPairsInfiniteQueryOptions } from './queries';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(startBackend);
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const key = { base: 'bitcoin' };

const page = (firstId: number, length: number, count: number): CoinPairsPage => ({
  items: Array.from({ length }, (_, index) => normalizeCoinPair({ id: firstId + index })!),
  count,
});

test.each([
  ['all are loaded', [page(1, 50, 120), page(51, 50, 120), page(101, 20, 120)], undefined],
  ['some are missing', [page(1, 50, 150), page(51, 50, 150), page(101, 20, 150)], 4],
  ['a page is empty', [page(1, 50, 150), page(51, 0, 150)], undefined],
  ['a page repeats an earlier one', [page(1, 50, 150), page(1, 50, 150)], undefined],
])('the next page when %s', (_when, pages, next) => {
  expect(getCoinPairsInfiniteQueryOptions(key).getNextPageParam(pages.at(-1)!, pages, pages.length, [])).toBe(next);
});

const storageKey = 'coin_pairs_page_one_v3:bitcoin:all';

test('the next visit begins with the first page of the last one', async () => {
  const loaded = await queryClient.fetchInfiniteQuery(getCoinPairsInfiniteQueryOptions(key));
  expect(loaded.pages[0]).toMatchObject({ count: 120 });

  queryClient.clear();
  await switchBackend('answers', { path: '/app/api/v1/pub/exchanges/pairs/top-pairs', status: 500 });
  const shown = await queryClient.fetchInfiniteQuery(getCoinPairsInfiniteQueryOptions(key));
  expect(shown.pages).toEqual(loaded.pages);
});

test('a stored page that lacks the name of an exchange is thrown away', () => {
  storage.set(storageKey, JSON.stringify({ items: [{ id: 1, exchange: {} }], count: 1, updatedAt: Date.now() }));
  const { initialData } = getCoinPairsInfiniteQueryOptions(key);
  expect(typeof initialData === 'function' && initialData()).toBeUndefined();
  expect(storage.get(storageKey)).toBeUndefined();
});
