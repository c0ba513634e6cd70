/*
 * Checks that stored preferences are read field by field: a bad value falls back to its own
 * default and leaves the others alone.
 */
import { readPreferences } from './preferences';

const defaults = { firstCoinId: null, secondCoinId: null, firstAmount: '1' };

test.each([
  [undefined, defaults],
  [[1, 2], defaults],
  [
    { firstCoinId: 7, secondCoinId: 2.5, firstAmount: '' },
    { firstCoinId: 7, secondCoinId: null, firstAmount: '' },
  ],
  [{ firstCoinId: -5, secondCoinId: '7', firstAmount: '-2' }, defaults],
  [{ firstCoinId: 0, firstAmount: 12 }, defaults],
  [{ firstAmount: '0.5' }, { ...defaults, firstAmount: '0.5' }],
])('reads %j field by field', (stored, preferences) => {
  // toEqual passes over undefined fields, so isFirstConverted needn't be listed in the expected
  // values.
  expect(readPreferences(stored)).toEqual(preferences);
});
