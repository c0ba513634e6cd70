import { detectSorting, getMostValue, modifiedCoinsInWatchList, sortArray } from './sorting';

test.each([
  ['-rank', '7d', 'rank'],
  ['price', '7d', 'usd'],
  ['-price_change', '7d', 'price_change_percent_7d'],
  ['price_change', '1y', 'price_change_percent_24h'],
  ['custom', '7d', undefined],
])('the sort key %s over %s sorts by %s', (sort, period, field) => {
  expect(detectSorting(sort, period)).toBe(field);
});

describe('sorting coins', () => {
  const coins = [
    { name: 'old', usd: '9', deprecated: true },
    { name: 'b', usd: 10 },
    { name: 'unpriced', usd: null },
    { name: 'a', usd: '2.5' },
    { name: 'older', usd: '1', deprecated: true },
    { name: 'c', usd: 300 },
  ];
  test.each([
    ['usd', 'asc', 'a b c unpriced old older'],
    ['usd', 'desc', 'c b a unpriced old older'],
    ['name', 'desc', 'unpriced c b a old older'],
    [undefined, 'desc', 'b unpriced a c old older'],
  ])('by %s, %s', (field, order, names) => {
    expect(sortArray(coins, field, order).map(({ name }) => name)).toEqual(names.split(' '));
  });
});

const marks = (watchlist?: Parameters<typeof modifiedCoinsInWatchList>[1]) =>
  modifiedCoinsInWatchList([{ id: '1' }, { id: 2 }], watchlist).map((coin) => coin.my_watchlist);

test('coins are marked by the watchlist that holds them', () => {
  expect(marks()).toEqual([true, true]);
  expect(marks({})).toEqual([false, false]);
  expect(marks({ coins: [{ id: 1 }] })).toEqual([true, false]);
});

test('missing entries give empty values', () => {
  expect(getMostValue({ '24h': { name: 'Bitcoin', slug: null } }, '1y')).toEqual({
    name: 'Bitcoin',
    slug: '',
    symbol: '',
  });
});
