import { storage } from '@/core/storage/storage';
import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend } from '@/data/testing/localBackend';

import { getMarketCoinsInfiniteQueryOptions } from './queries';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(startBackend);
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const params = { sort: 'rank_asc', tag: 'top-100' };
const key = 'cached_market_coins:rank_asc:top-100';

const load = () => queryClient.fetchInfiniteQuery(getMarketCoinsInfiniteQueryOptions(params));

test.each([
  ['old prices', { pages: [[{ id: 1, usd: 1 }]], pageParams: [1] }],
  ['no list of pages', { pages: {} }],
])('a snapshot of %s is renewed at the start', async (_what, snapshot) => {
  storage.set(key, JSON.stringify(snapshot));
  const { pages } = await load();
  expect(pages).toHaveLength(1);
  expect(pages[0]?.find(({ id }) => id === 1)?.usd).toBeGreaterThan(1000);
});
