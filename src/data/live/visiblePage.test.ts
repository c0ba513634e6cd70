import { CoinModel } from '@/data/coins/coin';

import { getVisiblePage } from './visiblePage';

const rows = (count: number) => Array.from({ length: count }, (_, index) => CoinModel({ id: index + 1 }));
const page = { viewportHeight: 640, itemHeight: 64, pageSize: 50 };

it.each([
  ['the top', rows(120), 0, 0, [1, 50]],
  ['a centre row in the second block', rows(120), 3100, 1, [51, 100]],
  ['an offset far past the end', rows(30), 99_000, 0, [1, 30]],
])('chooses the block at %s', (_, coins, contentOffsetY, pageIndex, [first, last]) => {
  const chosen = getVisiblePage({ ...page, coins, contentOffsetY });
  expect([chosen.pageIndex, chosen.coinIds[0], chosen.coinIds.at(-1)]).toEqual([pageIndex, first, last]);
});

it('takes each coin with a live price once', () => {
  const coins = [
    CoinModel({ id: 7, banner_destination: 'x' }),
    CoinModel({ id: 8, deprecated: true }),
    CoinModel(),
    { ...CoinModel(), id: '9' },
    CoinModel({ id: 9 }),
    CoinModel({ id: 1.5 }),
  ];
  expect(getVisiblePage({ ...page, coins, contentOffsetY: 0 }).coinIds).toEqual([9]);
});
