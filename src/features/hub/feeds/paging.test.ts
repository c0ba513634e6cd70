import { type HubPage, readHubRows } from '../rows/models';
import { mergeTrendPages, nextHotTrendsPage, nextMyTrendsCursor } from './paging';

const page = (...rows: object[]): HubPage => ({ rows: readHubRows(rows) });
const at = (id: number, time: string) => ({ id, created_at: time });
const leader = { total_score: 5, user: { id: 9 } };

test('a row stays where it was first seen, a contributor is listed once', () => {
  const pages = [page({ id: 1 }, leader, { id: 2 }), page({ id: 2 }, leader, { id: 3 })];
  expect(mergeTrendPages(pages).map(({ id }) => id)).toEqual([1, undefined, 2, 3]);
});

test.each([
  ['brings new posts', page({ id: 2 }), 3],
  ['repeats posts', page({ id: 1 }), undefined],
  ['brings contributors only', page(leader), undefined],
  ['is empty', page(), undefined],
])('after a page that %s', (_what, last, next) => {
  expect(nextHotTrendsPage(last, [page({ id: 1 }), last], 2)).toBe(next);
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
