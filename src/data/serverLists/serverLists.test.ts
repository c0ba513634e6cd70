import { getLocalizedLabel } from '@/core/language/labels';

import { parseQueryParams, parseRequestMode } from './requestMode';

const byPage = { type: 'page' };

it('reads a request with the defaults of what is missing', () => {
  expect(parseRequestMode({ endpoint: ' /coins ', pagination: byPage })).toEqual({
    endpoint: '/coins',
    pagination: { type: 'page', param: 'page' },
    base_query: {},
    sort_mode: 'server',
    client_sort_keys: {},
  });
  expect(
    parseRequestMode({
      endpoint: '/coins',
      pagination: { type: 'offset', page_size: ' 25 ', limit_param: '1st' },
      base_query: [1],
      sort_mode: 'client',
      client_sort_keys: { ' price ': ' toman ', rank: '', name: 7 },
      max_pages: '10',
    }),
  ).toEqual({
    endpoint: '/coins',
    pagination: { type: 'offset', limit_param: 'limit', offset_param: 'offset', page_size: 25 },
    base_query: {},
    sort_mode: 'client',
    client_sort_keys: { price: 'toman' },
    max_pages: 10,
  });
});

it.each([
  [null],
  [{ endpoint: 'coins', pagination: byPage }],
  [{ endpoint: 'https://elsewhere', pagination: byPage }],
  [{ endpoint: '//elsewhere/coins', pagination: byPage }],
  [{ endpoint: '/coins/../../account', pagination: byPage }],
  [{ endpoint: '/coins/%2E%2e/account', pagination: byPage }],
  [{ endpoint: '/\\elsewhere', pagination: byPage }],
  [{ endpoint: '/coins' }],
  [{ endpoint: '/coins', pagination: { type: 'cursor' } }],
  [{ endpoint: '/coins', pagination: { type: 'offset', page_size: 2.5 } }],
  [{ endpoint: '/coins', pagination: { type: 'offset', page_size: 'many' } }],
])('refuses a request that cannot be sent: %j', (value) => {
  expect(parseRequestMode(value)).toBeUndefined();
});

it.each([0, -1, 2.5, null])('has no limit of %p pages', (limit) => {
  expect(parseRequestMode({ endpoint: '/coins', pagination: byPage, max_pages: limit })?.max_pages).toBeUndefined();
});

it('keeps the query parameters that can be sent', () => {
  const query = { a: 'x', 'b.c': 0, d: false, '1e': 'x', ' f': 'x', g: null, h: {}, i: NaN };
  expect(parseQueryParams(query)).toEqual({ a: 'x', 'b.c': 0, d: false });
});

it.each([
  [{ name: 'Rank', fa_name: 'رتبه' }, 'fa', 'رتبه'],
  [{ name: 'Rank', fa_name: '' }, 'fa', 'Rank'],
  [{ fa_name: 'رتبه' }, 'en', 'رتبه'],
  [undefined, 'en', ''],
] as const)('labels %j in "%s" as "%s"', (item, language, label) => {
  expect(getLocalizedLabel(item, language)).toBe(label);
});
