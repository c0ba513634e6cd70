import { createSortAscDescString } from './sort';

const offered = ['price_change_24h_asc', 'price_change_24h_desc', 'by_market_cap_desc', 'price_asc'];

test.each([
  ['nothing', '', '', ''],
  ['an offered value', 'price', '', 'price_asc'],
  // "price_change_24h_desc" has the words too
  ['never another column', '-price', '', 'price_desc'],
  ['a longer name of the column', '-market_cap', '', 'by_market_cap_desc'],
  ['a change over a day', '-price_change', '', 'price_change_24h_desc'],
  ['a change over another period', 'price_change', '7d', 'price_change_7d_asc'],
])('the server sorts by %s', (_case, sortState, sortCoinTime, sort) => {
  const sortArray = [{}, ...offered.map((value) => ({ value }))];
  expect(createSortAscDescString({ sortState, sortCoinTime, sortArray })).toBe(sort);
});
