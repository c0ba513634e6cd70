import { CoinModel } from '@/data/coins/coin';
import type { LivePriceSnapshot } from '@/data/live/livePrices';

import type { ChartPoint } from '../models';
import { getCoinFigures, hasCurrentPrice } from './coinFigures';

const point = (usd: number, change: number) =>
  ({
    usdPriceNumber: usd,
    tomanPriceNumber: usd * 100,
    dollar: '100',
    percentChangeNumber: change,
    tomanPercentChangeNumber: change * 2,
  }) as ChartPoint;

const live: LivePriceSnapshot = {
  coinId: 1,
  usd: 12,
  toman: 0,
  percentChange24h: 3,
  percentChanges: { '1d': 3 },
  irtPercentChanges: { '1d': 4 },
  updatedAt: 0,
};

const coin = CoinModel({ id: 1, usd: '10', toman: 1000, price_change_percent_7d: 7 });
const last = point(11, 5);

test.each([
  ['the point under the finger', { live, last, touched: point(9, -1) }, { usd: 9, toman: 900, percent: -1 }],
  ['the live price over the newest point', { live, last }, { usd: 12, toman: 1100, percent: 3 }],
  ["the record's change for a range without a live one", { live, last, range: '7d' }, { usd: 12, percent: 7 }],
  ["the chart's own change when nothing else tells", { live, last, range: '1y' }, { percent: 5 }],
  ["the record's prices without a chart", {}, { usd: 10, toman: 1000, percent: null }],
])('the header shows %s', (_, sources, expected) => {
  expect(getCoinFigures({ coin, isInToman: false, range: '1d', ...sources })).toMatchObject(expected);
});

test('a coin reckoned in Toman shows its change in Toman', () => {
  expect(getCoinFigures({ coin, isInToman: true, range: '1d', live, last }).percent).toBe(4);
  expect(getCoinFigures({ coin, isInToman: true, range: '1d', live, touched: point(9, -1) }).percent).toBe(-2);
});

test('a coin that is no longer traded has no current price', () => {
  expect([hasCurrentPrice(CoinModel({ id: 4, deprecated: true })), hasCurrentPrice(coin)]).toEqual([false, true]);
});
