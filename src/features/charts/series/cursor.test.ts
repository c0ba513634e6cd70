import { interpolateCursor, resolveHeaderPointIndex } from './cursor';

test.each([
  [5, 0],
  [5.01, 1],
  [-3, 0],
  [25, 2],
  [NaN, 2],
])('a finger at %d is on point %d', (x, index) => {
  expect(resolveHeaderPointIndex([0, 10, 20], x)).toBe(index);
});

test('without points there is none under the finger', () => {
  expect(resolveHeaderPointIndex([], 5)).toBe(-1);
});

test.each([
  [2.5, 12.5],
  [0, 10],
  [10, 20],
  [10.5, null],
  [-1, null],
  [NaN, null],
])('at %d the line runs at %p', (x, y) => {
  expect(interpolateCursor({ x: [0, 10], y: [10, 20] }, x)).toBe(y);
});
