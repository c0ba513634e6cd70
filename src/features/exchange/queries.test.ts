import { storage } from '@/core/storage/storage';
import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';

import { apiGetExchangeListPage, apiGetMappedExchanges } from './api';
import { getExchangeListOptions, getHomeExchangesOptions } from './queries';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(startBackend);
afterAll(stopBackend);
afterEach(async () => {
  queryClient.clear();
  await switchBackend('reset');
});

const pub = '/app/api/v1/pub';
const answer = (path: string, data: unknown) =>
  switchBackend('answers', { method: 'GET', path: pub + path, times: 1, body: { status: 'success', data } });

const idsOf = (rows: { id: number }[]) => rows.map(({ id }) => id);

test('the asked exchanges come once each, in the asked order', async () => {
  const data = [{ id: 20, name: 'first' }, { id: 20 }, null, { id: '5' }, { id: 8 }, { id: 79, rating: 4.2 }];
  await answer('/exchanges/mapped', data);
  const rows = await apiGetMappedExchanges([79, 5, 20]);
  expect(rows).toMatchObject([
    { id: 79, rating: { average_rating: 0 } },
    { id: 20, name: 'first' },
  ]);
});

test('a page without a list fails; an empty entry makes no blank card', async () => {
  await answer('/exchanges', { id: 1 });
  await expect(apiGetExchangeListPage('/exchanges', {})).rejects.toThrow('Invalid exchanges response');
  await answer('/exchanges', [null, { id: 1 }]);
  expect(idsOf(await apiGetExchangeListPage('/exchanges', {}))).toEqual([1]);
});

const begin = () => {
  const { initialData } = getHomeExchangesOptions([79, 20]);
  return typeof initialData === 'function' ? initialData() : initialData;
};

test('the home tab begins with the exchanges of the last visit, unless they are others', async () => {
  const key = 'home_exchanges_mapped_v1:[79,20]';
  const rows = await queryClient.fetchQuery(getHomeExchangesOptions([79, 20]));
  expect(idsOf(rows)).toEqual([79, 20]);
  expect(begin()).toEqual(rows);

  storage.set(key, JSON.stringify({ items: [{ id: 1 }], updatedAt: 5 }));
  expect(begin()).toBeUndefined();
  expect(storage.get(key)).toBeUndefined();
});

const load = async (request: object) => {
  const options = getExchangeListOptions({ endpoint: '/exchanges', query: {}, pageParam: 'page', ...request });
  return (await queryClient.fetchInfiniteQuery({ ...options, pages: 50 })).pages;
};

test('the full list ends at its last page, and a fixed one after the first', async () => {
  const pages = await load({});
  expect(pages.length).toBeGreaterThan(1);
  expect(new Set(idsOf(pages.flat())).size).toBe(pages.flat().length);
  expect(await load({ query: { deprecated: false }, max_pages: 1 })).toHaveLength(1);
  expect(await load({ query: { ids: '79' }, include_ids: [79] })).toHaveLength(1);
});
