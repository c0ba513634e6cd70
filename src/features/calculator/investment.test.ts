/*
 * Checks the result of one or more purchases against figures that can be worked out by hand, then
 * the reading of past prices from a row of the chart.
 */
import { calculateInvestment, readPastPrices } from './investment';

/**
 * Against the past prices below, the dollar price has doubled and the Toman price has tripled,
 * hence gains of 100 and 200 percent in every unit.
 */
const today = { usd: 100, toman: 300 };
const prices = [{ usd: 50, toman: 100 }];

// 100 dollars buy 100 / 50 = 2 coins, 100 Toman buy 100 / 100 = 1 coin, and 100 coins cost 100 ×
// 50 = 5000 dollars.
test.each([
  ['dollars', 0, { amount: 100, usd: 200, irt: 600, pnl_usd: 100, pnl_irt: 200 }],
  ['Toman', 1, { amount: 50, usd: 100, irt: 300, pnl_usd: 100, pnl_irt: 200 }],
  ['coins', 2, { amount: 5000, usd: 10_000, irt: 30_000, pnl_usd: 100, pnl_irt: 200 }],
] as const)('tells what 100 %s have become', (_name, unit, result) => {
  expect(calculateInvestment([{ amount: '100', unit, prices }], today)).toEqual(result);
});

test('adds the monthly purchases, also without a first one', () => {
  // One amount is bought at each price: 100 / 50 + 100 / 200 = 2.5 coins for 200 dollars.
  const monthly = { amount: '100', unit: 0, prices: [...prices, { usd: 200, toman: 800 }] } as const;
  const first = (amount: string) => ({ amount, unit: 0, prices }) as const;
  // A lone point is no number, so the first purchase is skipped: 2.5 coins are worth 250, a gain
  // of 25 percent.
  expect(calculateInvestment([first('.'), monthly], today)).toMatchObject({ amount: 200, usd: 250, pnl_usd: 25 });
  // Now 2 more coins join: 4.5 coins are worth 450 after spending 300.
  expect(calculateInvestment([first('100'), monthly], today)).toMatchObject({ amount: 300, usd: 450, pnl_usd: 50 });
});

test('has no result when a price is missing that an entered amount needs', () => {
  const purchase = { amount: '100', unit: 2, prices } as const;
  // One purchase without prices voids the whole result, as a sum of the rest would mislead.
  expect(calculateInvestment([purchase, { ...purchase, prices: [] }], today)).toBeNull();
  expect(calculateInvestment([purchase], null)).toBeNull();
  // Without an amount no price is needed, not even today's, so the result is zeros and not null.
  expect(calculateInvestment([{ ...purchase, amount: '', prices: [] }], null)).toMatchObject({ amount: 0, usd: 0 });
});

// A row holds a time, the dollar price and the Toman for a dollar: 50 × 2 = 100. If either price
// is missing, both are given up.
test.each([
  [[1, '50', '2'], { usd: 50, toman: 100 }],
  [[1, null, 2], null],
  [[1, 50], null],
] as const)('reads the prices in %j', (row, expected) => {
  expect(readPastPrices(row)).toEqual(expected);
});
