/*
 * Checks the conversion between two assets and the worth of an amount, above all where a price is
 * missing or a number is very small or very large.
 */
import { convertAmount, getWorth } from './conversion';

const coin = (usd: number | string, slug = 'some-coin') => ({ usd, slug });
/**
 * The price of 0.5 shows when it counts. From tether it does: 6 × 0.5 / 2 = 1.5. Into tether a
 * price of 1 is used instead: 3 × 2 / 1 = 6.
 */
const tether = coin(0.5, 'tether');

test.each([
  ['3', coin(2), tether, '6'],
  ['6', tether, coin(2), '1.5'],
  ['', coin(2), coin(3), '0'],
  ['1', coin('0.5'), coin(4_194_304), '0.00000011920928955078125'],
  ['1000000000000000000000000', coin(1), coin(1), '1000000000000000000000000'],
  // without a price there is nothing to show
  ['1', coin(2), coin(0), ''],
  ['1', coin(0), coin(2), ''],
  ['1', undefined, coin(2), ''],
])('%j of %j is worth in %j: %j', (amount, source, target, converted) => {
  expect(convertAmount(amount, source, target)).toBe(converted);
});

// An empty amount is worth 0, but a price of 0 counts as unknown and gives null.
test('nobody knows the worth of an asset without a price', () => {
  expect([getWorth('2', '1.5'), getWorth('', 1.5), getWorth('2', 0), getWorth('2', undefined)]).toEqual([
    3,
    0,
    null,
    null,
  ]);
});
