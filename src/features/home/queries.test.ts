import { QueryObserver } from '@tanstack/react-query';

import { storage } from '@/core/storage/storage';
import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend } from '@/data/testing/localBackend';
import { getCategoriesInfiniteQueryOptions } from '@/features/categories';

import { getHomeCategoriesOptions, getHomeMarketFirstPageOptions } from './queries';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(startBackend);
afterAll(stopBackend);
afterEach(() => {
  queryClient.clear();
  storage.remove('home_market_page_one_v1:crypto');
});

const begin = (kind: 'crypto' | 'fiat') => {
  const { initialData } = getHomeMarketFirstPageOptions(kind);
  return typeof initialData === 'function' ? initialData() : initialData;
};

test('the next visit begins with what the preview showed', async () => {
  expect(begin('fiat')).toBeUndefined();
  const assets = await queryClient.fetchQuery(getHomeMarketFirstPageOptions('fiat'));
  expect(begin('fiat')).toEqual(assets.slice(0, 15));
});

test('without rows of its own it begins with those of the coin list', async () => {
  await queryClient.fetchQuery(getHomeMarketFirstPageOptions('crypto'));
  storage.set('home_market_page_one_v1:crypto', JSON.stringify({ items: [], updatedAt: 'yesterday' }));
  expect(begin('crypto')?.[0]).toMatchObject({ id: 1, symbol: 'BTC' });
  expect(storage.get('home_market_page_one_v1:crypto')).toBeUndefined();
});

test('the full list of categories opens with the first page, but is never changed under its reader', async () => {
  const list = getCategoriesInfiniteQueryOptions();
  const categories = await queryClient.fetchQuery(getHomeCategoriesOptions());
  expect(queryClient.getQueryData(list.queryKey)?.pages).toEqual([categories]);

  const read = { pages: [categories, categories.slice(0, 1)], pageParams: [1, 2] };
  queryClient.setQueryData(list.queryKey, read);
  const leave = new QueryObserver(queryClient, { queryKey: list.queryKey, staleTime: Infinity }).subscribe(() => {});
  await queryClient.fetchQuery({ ...getHomeCategoriesOptions(), staleTime: 0 });
  expect(queryClient.getQueryData(list.queryKey)).toEqual(read);
  leave();
});
