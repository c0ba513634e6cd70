import { mergePages, normalizeHomeMarketAssets } from '@/features/coins';

import { getNextDominancePage } from './lists';
import { normalizeDominanceCoins, type OverviewCoin } from './models';

const rows = [1, 2, 3].map((id) => ({ id, slug: 'coin' }));
const [a, b, c, ad] = normalizeHomeMarketAssets([...rows, { id: 1, banner_destination: 'https://example.com' }]) as [
  OverviewCoin,
  OverviewCoin,
  OverviewCoin,
  OverviewCoin,
];

test.each([
  ['coins', [[a, b]], 2],
  [
    'one new coin',
    [
      [a, b],
      [b, c],
    ],
    3,
  ],
  [
    'the same coins',
    [
      [a, b],
      [a, b],
    ],
    undefined,
  ],
  ['nothing', [[a, b], []], undefined],
  ['an advertisement only', [[a], [ad]], undefined],
])('after a page with %s', (_case, pages, next) => {
  expect(getNextDominancePage(pages.at(-1) ?? [], pages, pages.length)).toBe(next);
});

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
