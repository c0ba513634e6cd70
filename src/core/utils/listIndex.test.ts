import { getLoopingNextListIndex, getNextListIndex, normalizeListIndex } from './listIndex';

test.each([
  [2.7, 5, 2, 3, 3],
  [-3, 5, 0, 1, 1],
  [9, 5, 4, null, 0],
  [0, 0, null, null, null],
  [NaN, 5, null, null, null],
  ['2', 5, null, null, null],
])('position %p in a list of %p', (index, length, position, next, looping) => {
  expect(normalizeListIndex(index, length)).toBe(position);
  expect(getNextListIndex(index, length)).toBe(next);
  expect(getLoopingNextListIndex(index, length)).toBe(looping);
});
