import { getPressedSort } from './sortKey';

test.each([
  ['rank', 'rank', '-rank'],
  ['-rank', 'rank', 'rank'],
  ['-rank', 'price', 'price'],
  ['', 'name', '-name'],
])('sorted by "%s", a press on %s sorts by "%s"', (sort, column, next) => {
  expect(getPressedSort(sort, column)).toBe(next);
});
