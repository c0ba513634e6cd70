/*
 * Checks which tab a point falls on, for a row of five cells 60 wide and for rows without width or
 * tabs.
 */
import { tabAtPoint } from './tabAtPoint';

// At x = 300 the division gives 5, which is held to the last tab, 4.
test.each([
  [0, 0, 0],
  [59.9, 10, 0],
  [60, 10, 1],
  [300, 48, 4],
  [300.5, 10, undefined],
  [-1, 10, undefined],
  [10, 49, undefined],
  [10, -1, undefined],
])('the point %s, %s lies on tab %s of five', (x, y, tab) => {
  expect(tabAtPoint(x, y, 300, 48, 5)).toBe(tab);
});

test('a row that is not laid out yet, or empty, has no tab anywhere', () => {
  expect(tabAtPoint(0, 0, 0, 48, 5)).toBeUndefined();
  expect(tabAtPoint(0, 0, 300, 48, 0)).toBeUndefined();
});
