import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend } from '@/data/testing/localBackend';

import { GoldPlatformRecord } from './models';
import { getGoldPlatformListOptions } from './queries';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(startBackend);
afterAll(stopBackend);

const page = (firstId: number, length: number, total?: number) => ({
  items: Array.from({ length }, (_, index) => GoldPlatformRecord({ id: firstId + index, slug: 'a' })!),
  ...(total && { total }),
});

test.each([
  ['more are known', [page(1, 50, 120), page(51, 50, 120)], 100],
  ['all are loaded', [page(1, 50, 100), page(51, 50, 100)], undefined],
  ['a page is short', [page(1, 49)], undefined],
  ['a page repeats an earlier one', [page(1, 50), page(1, 50)], undefined],
  ['a full page had an unusable row', [{ ...page(1, 49, 120), received: 50 }], 50],
])('the next gold platforms when %s', (_when, pages, offset) => {
  expect(getGoldPlatformListOptions().getNextPageParam(pages.at(-1)!, pages, 0, [])).toBe(offset);
});

test('one unusable row does not end the list of gold platforms', async () => {
  const { pages } = await queryClient.fetchInfiniteQuery({ ...getGoldPlatformListOptions(), pages: 5 });
  expect(pages.map(({ received }) => received)).toEqual([50, 1]);
  expect(pages.flatMap(({ items }) => items)).toHaveLength(50);
});
