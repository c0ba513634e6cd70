import { clampPercentage, normalizePercentagePair } from './PercentBar';

test.each([
  [42.5, 42.5],
  [150, 100],
  [-5, 0],
  [Infinity, 0],
  ['50', 0],
])('%p as a percentage is %p', (value, expected) => {
  expect(clampPercentage(value)).toBe(expected);
});

test.each([
  [1, 3, 25, 75],
  [0, 0, 50, 50],
  [-4, 2, 0, 100],
  [7, undefined, 100, 0],
])('%p and %p share %p to %p', (a, b, left, right) => {
  expect(normalizePercentagePair(a, b)).toEqual({ left, right });
});
