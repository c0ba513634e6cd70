import { CoinDetailModel } from '@/data/coins/coin';

import { formatFigure, getPriceChanges, readKnown } from './figures';

test.each([
  [readKnown(0), 'usd', '—'],
  [readKnown('0'), 'number', '—'],
  [0, 'number', '0'],
  [readKnown('1376344800000'), 'usd', '$1,376,344,800,000'],
  [-0.66, 'percent', '0.66%'],
] as const)('writes %j as %s: %s', (figure, kind, text) => {
  expect(formatFigure(figure, kind)).toBe(text);
});

const percents = (sent: object) => getPriceChanges(CoinDetailModel(sent)).map(({ percent }) => percent);

test('a change that was not sent is not a change of 0', () => {
  expect(percents({ price_change_percent_24h: 0, price_change_percent_7d: '-2.5' })).toEqual([
    0,
    0,
    -2.5,
    undefined,
    undefined,
  ]);
  expect(percents({})).toEqual(Array(5).fill(undefined));
});

test('the changes are in the asked currency, and as new as the price', () => {
  const dollar = CoinDetailModel({
    price_change_percent_24h: 0,
    price_change_percent_irt_24h: 1,
    price_change_percent_irt_7d: 2,
  });
  const live = { percentChanges: { '1d': 5 }, irtPercentChanges: { '1d': 3 } };
  expect(getPriceChanges(dollar, 'irt', live).map(({ percent }) => percent)).toEqual([
    undefined,
    3,
    2,
    undefined,
    undefined,
  ]);
});
