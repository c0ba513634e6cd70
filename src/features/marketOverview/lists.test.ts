import { mergePages, normalizeHomeMarketAssets } from '@/features/coins';

import { normalizeDominanceCoins, type OverviewCoin } from './models';

const rows = [1, 2].map((id) => ({ id, slug: 'coin' }));
const [a, b, ad] = normalizeHomeMarketAssets([...rows, { id: 1, banner_destination: 'https://example.com' }]) as [
  OverviewCoin,
  OverviewCoin,
  OverviewCoin,
];

test('a coin on two pages is listed once, an advertisement every time', () => {
  expect(
    mergePages([
      [a, ad],
      [a, b, ad],
    ]),
  ).toEqual([a, ad, b, ad]);
});

test('a bookmark changes only its own row', () => {
  const before = normalizeDominanceCoins([a, b], new Set());
  const after = normalizeDominanceCoins([a, b], new Set([2]));
  expect(after[0]).toBe(before[0]);
  expect(after[1]).toMatchObject({ id: 2, my_watchlist: true });
  expect(normalizeDominanceCoins([a, b], new Set())[1]).toBe(before[1]);
});
