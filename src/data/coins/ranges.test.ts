/*
 * Checks the chart range helpers: unknown ranges fall back to one day, and a change that nobody
 * sent is null, never 0.
 */
import {
  calculatePercentChange,
  collectCoinIrtRangePercents,
  collectCoinRangePercents,
  getCoinIrtRangePercent,
  getCoinRangePercent,
  normalizeCoinChartRange,
} from './ranges';

it.each([
  ['all', 'all'],
  ['1D', '1d'],
  ['', '1d'],
  [undefined, '1d'],
])('reads the range %s as %s', (range, known) => expect(normalizeCoinChartRange(range)).toBe(known));

it('reads a change only when the server sent it', () => {
  const changes = { price_change_percent_7d: 4.2, price_change_percent_30d: '-3.5', price_change_percent_1y: 'abc' };
  expect(getCoinRangePercent(changes, '7d')).toBe(4.2);
  expect(getCoinRangePercent(changes, '1m')).toBe(-3.5);
  expect(getCoinRangePercent(changes, '1y')).toBeNull();
  // The list of sent fields outranks the figure: 4.2 is still in the record, but its field is not
  // listed.
  expect(
    getCoinRangePercent({ ...changes, available_price_change_fields: ['price_change_percent_24h'] }, '7d'),
  ).toBeNull();
  // Toman changes have no field for six months, so that range is null whatever the record holds.
  expect(getCoinIrtRangePercent({ price_change_percent_irt_24h: 1 }, '6m')).toBeNull();
});

it('collects the changes of a tick over the ones known before', () => {
  // Frozen, so that collecting has to copy the known changes instead of writing into them.
  const known = Object.freeze({ '1d': 5, '7d': 7 });
  const tick = { p24h: '1.2', pirt24h: 0 };
  expect(collectCoinRangePercents(tick, 'socket', known)).toEqual({ '1d': 1.2, '7d': 7 });
  // A change of 0 is a known one and replaces the 5; only null leaves the earlier value.
  expect(collectCoinIrtRangePercents(tick, 'socket', known)).toEqual({ '1d': 0, '7d': 7 });
  expect(collectCoinRangePercents(null, 'coin', known)).toEqual(known);
});

// From 100 to 90 is (90 - 100) / 100 * 100 = -10; a reference of 0 gives null, as nothing can be
// divided by it.
it.each([
  [110, 100, 10],
  [90, '100', -10],
  [5, 0, null],
  [5, null, null],
  ['', 5, null],
])('tells the change to %s from %s', (current, reference, change) => {
  expect(calculatePercentChange(current, reference)).toBe(change);
});
