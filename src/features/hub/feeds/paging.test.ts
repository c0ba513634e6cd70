import { type HubPage, readHubRows } from '../rows/models';
import { getPostKeys, mergeTrendPages, nextMyTrendsCursor } from './paging';

const page = (...rows: object[]): HubPage => ({ rows: readHubRows(rows) });
const at = (id: number, time: string) => ({ id, created_at: time });
const leader = { total_score: 5, user: { id: 9 } };

test('a row stays where it was first seen, a contributor is listed once', () => {
  const pages = [page({ id: 1 }, leader, { id: 2 }), page({ id: 2 }, leader, { id: 3 })];
  expect(mergeTrendPages(pages).map(({ id }) => id)).toEqual([1, undefined, 2, 3]);
});

test('contributors, who come on every page, count for nothing new', () => {
  expect(getPostKeys(page(leader, { id: 1 }))).toEqual(['post:1']);
});

test.each([
  ['the first page', '', '2027-01-01T10:00:00.5+03:30', '2027-01-01T10:00:00.5+03:30'],
  ['an older page', '2027-01-01T10:00:00Z', '2027-01-01T09:00:00Z', '2027-01-01T09:00:00Z'],
  ['a page of the same time', '2027-01-01T10:00:00Z', '2027-01-01T10:00:00Z', undefined],
  ['a newer page', '2027-01-01T10:00:00Z', '2027-01-01T11:00:00Z', undefined],
  ['a page without times', '', 'soon', undefined],
])('the personal feed goes on from the last post of %s', (_what, cursor, time, next) => {
  const last = page(at(1, '2027-01-01T12:00:00Z'), at(2, time), leader);
  expect(nextMyTrendsCursor(last, [last], cursor)).toBe(next);
});
