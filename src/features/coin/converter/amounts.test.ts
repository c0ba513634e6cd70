/*
 * Checks the converter's arithmetic in both directions and the writing of its results.
 */
import { convertCoinAmount, convertFiatAmount, stringifyConverterAmount } from './amounts';

// 2 × 0.5 = 1 and 2 × 3,000,000 = 6,000,000; an empty amount and an unreadable or negative price
// give 0.
test.each([
  ['2', 'usd', '0.5', 1],
  ['2', 'toman', '0.5', 6_000_000],
  ['', 'usd', '0.5', 0],
  ['1', 'usd', 'n/a', 0],
  ['1', 'usd', -1, 0],
] as const)('%j coins in %s at $%s are worth %d', (amount, currency, usd, worth) => {
  expect(convertCoinAmount({ amount, currency, usd, toman: 3_000_000 })).toBe(worth);
});

test.each([
  ['100000', 3_000_000, '0.033333333333'],
  ['100000', 0, '0'],
  ['', 3_000_000, '0'],
])('%j of money at the rate %d buys %j', (amount, rate, coins) => {
  expect(stringifyConverterAmount(convertFiatAmount({ amount, rate }), 12)).toBe(coins);
});

// Four digits are kept even at 0 decimals, so 1.932 stays whole while 12,345.6 may round to 12346.
test.each([
  [12_345.6, 0, '12346'],
  [1.932, 0, '1.932'],
  [0.00000000123456, 8, '0.000000001235'],
  [0.0000123, 8, '0.0000123'],
  [2.5, 8, '2.5'],
  [3, 8, '3'],
  [100, 0, '100'],
  [2.5e30, 0, '2.5e+30'],
  [Infinity, 8, '0'],
])('writes %d with about %d decimals as %j', (value, decimals, text) => {
  expect(stringifyConverterAmount(value, decimals)).toBe(text);
});
