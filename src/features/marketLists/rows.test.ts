/*
 * Checks where paging ends and how the app orders rows itself, with gold as the market. Prices
 * equal the ids in the made-up pages, so an expected order of ids can be read as an order of
 * prices.
 */
import { normalizeHomeMarketAssets } from '@/features/coins';

import { buildMarketListRequest } from './request';
import { flattenMarketListPages, getNextMarketListPage, sortMarketListRows } from './rows';
import { createList } from './testing';

const gold = createList('gold');
const request = buildMarketListRequest(gold.config, gold.initial);
/**
 * Counts the rows before they are normalized, as paging goes by what the server sent.
 */
const page = (...rows: (number | 'ad')[]) => {
  const sent = rows.map((row) => (row === 'ad' ? { banner_destination: 'x' } : { id: row, slug: 'x', toman: row }));
  return { items: normalizeHomeMarketAssets(sent), rawLength: sent.length };
};

// The third page list ends at 10 because of gold's max_pages, although a row came.
it.each([
  ['the list may go on', page(2), 2, 3],
  ['an empty page ends it', page(), 2, undefined],
  ['its limit ends it', page(1), 10, undefined],
])('%s', (_case, last, number, next) => {
  expect(getNextMarketListPage(request, last, number)).toBe(next);
});

it('sorts around the ads, what has no price last', () => {
  // Row 3 comes on both pages but is kept once, while both ads stay.
  const rows = flattenMarketListPages([page(2, 'ad', 3), page(3, 4, 'ad')]);
  const withGap = rows.map((row) => (row.id === 3 ? { ...row, toman: undefined } : row));
  const order = (field: string, direction: 'asc' | 'desc') =>
    sortMarketListRows({ ...request, client_sort: { field, direction } }, withGap, 'gold').map((row) =>
      row.banner_destination ? 'ad' : row.id,
    );
  expect(order('toman', 'desc')).toEqual([4, 'ad', 2, 3, 'ad']);
  // The row without a price is last in both directions, since the sign applies only to two known
  // values.
  expect(order('toman', 'asc')).toEqual([2, 'ad', 4, 3, 'ad']);
  // No row has this field, so all compare as equal and the stable sort keeps their order.
  expect(order('nothing', 'asc')).toEqual([2, 'ad', 3, 4, 'ad']);
});

it('sorts by the change that each row shows: the ounce has its own in dollars', () => {
  const row = (id: number, slug: string, usd: number, irt: number) => ({
    id,
    slug,
    price_change_percent_24h: usd,
    price_change_percent_irt_24h: irt,
  });
  // The rows show 2, 1 and 0: the ounce counts with its 1 in dollars, where its 5 would put it
  // first.
  const rows = normalizeHomeMarketAssets([row(1, 'emami', 0, 2), row(2, 'gold-ounce', 1, 5), row(3, '18k-gold', 9, 0)]);
  const sort = { field: 'price_change_percent_irt_24h', direction: 'desc' } as const;
  expect(sortMarketListRows({ ...request, client_sort: sort }, rows, 'gold').map(({ id }) => id)).toEqual([1, 2, 3]);
});
