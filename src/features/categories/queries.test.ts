/*
 * Runs the category queries against a local backend and checks where paging ends, how incomplete
 * replies are read and when a snapshot is discarded. The tests share one query client and one
 * storage, so the first clears the client's cache when it is done.
 */
import { storage } from '@/core/storage/storage';
import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';

import { apiGetCategoryDetail } from './api';
import { getCategoriesInfiniteQueryOptions, persistCategoriesFirstPage, readCategoriesSnapshot } from './queries';

// Jest lifts this call above the imports, so the modules under test load with the local backend's
// settings. For the same reason the factory fetches its module itself instead of using an import.
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(startBackend);
afterAll(stopBackend);

// The 20 is a ceiling: fetching stops earlier once no next page is offered, and the empty page
// that ended it stays as the last entry.
test('the categories end with the first page without any', async () => {
  const { pages } = await queryClient.fetchInfiniteQuery({ ...getCategoriesInfiniteQueryOptions(), pages: 20 });
  expect(pages.at(-1)).toEqual([]);
  expect(pages.flat().length).toBeGreaterThan(20);
  expect(readCategoriesSnapshot()?.items).toEqual(pages[0]);
  queryClient.clear();
});

test('a category without coins or figures is empty, whatever stands in their place', async () => {
  const path = '/app/api/v1/pub/market/categories/1';
  await switchBackend('answers', { method: 'GET', path, body: { status: 'success', data: null, meta: { count: 4 } } });
  const page = await apiGetCategoryDetail({ categoryId: 1, page: 1 });
  expect(page.items).toEqual([]);
  expect(page.meta.count).toBe(4);

  await switchBackend('answers', { method: 'GET', path, body: { status: 'success', data: [], meta: null } });
  expect((await apiGetCategoryDetail({ categoryId: 1, page: 1 })).meta.count).toBe(0);
});

// The cast gets an entry past the types that readCategory refuses. Reading must then give
// undefined and also remove the stored key, so the bad entry isn't met again.
test('a snapshot with an entry that is no category is thrown away', () => {
  persistCategoriesFirstPage([{ id: 0 } as never], 'name_asc');
  expect(readCategoriesSnapshot('name_asc')).toBeUndefined();
  expect(storage.get('cached_market_categories_v1:name_asc')).toBeUndefined();
});
