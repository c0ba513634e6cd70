/*
 * Checks how the remote configuration of the exchange list is read and turned into a request. It
 * covers the fall back to the built-in configuration, the cleaning of filters, and the requests
 * made with a filter, with an unknown one and with none.
 */
import {
  buildExchangeListRequest,
  getActiveExchangeFilter,
  getRecommendedExchangeIds,
  resolveExchangeListConfig,
} from './listConfig';

/**
 * The page parameter is 'p' and not the built-in 'page', so a result shows which configuration it
 * came from.
 */
const request = { endpoint: '/exchanges', pagination: { type: 'page', param: 'p' }, base_query: { deprecated: false } };
const resolve = (screen: object) => resolveExchangeListConfig({ exchange_list_screen: { request, ...screen } });
const builtIn = resolveExchangeListConfig(undefined);

test.each([
  ['of a later version', { version: 2 }],
  ['with an address elsewhere', { request: { ...request, endpoint: 'https://elsewhere.test' } }],
])('a configuration %s gives way to the built-in one', (_what, screen) => {
  expect(resolve(screen)).toEqual(builtIn);
  expect(getRecommendedExchangeIds(builtIn)).toHaveLength(17);
});

// The first 'IR' has neither query nor ids and is dropped before names are compared, so ' IR '
// wins. The text 'true' does not make it the default, and of the listed ids only 3 is valid. An
// empty id list still counts as a filter.
test('drops the filters that cannot be used, and keeps the first of each name', () => {
  const { quick_filters: filters } = resolve({
    quick_filters: [
      null,
      { id: ' ', query: { country: 'IR' } },
      { id: 'IR', name: 'Iranian' },
      { id: ' IR ', query: { country: 'IR', 'a b': 1, sort: null }, default: 'true' },
      { id: 'IR', query: { country: 'other' } },
      { id: 'recommended', include_ids: [3, '4', 3, -1, 2.5, 2 ** 53] },
      { id: 'none', include_ids: [] },
    ],
  });
  expect(filters).toEqual([
    { id: 'IR', query: { country: 'IR' } },
    { id: 'recommended', query: {}, include_ids: [3] },
    { id: 'none', query: {}, include_ids: [] },
  ]);
});

// An id that is gone leads to the default filter, here the recommended one, which asks by ids.
test.each([
  [
    'a picked filter',
    'no-kyc',
    { query: { deprecated: false, country: 'global', service_to_ir: true }, max_pages: 20 },
  ],
  ['one that is gone', 'gone', { endpoint: '/exchanges/mapped', include_ids: getRecommendedExchangeIds(builtIn) }],
])('the request for %s', (_what, id, expected) => {
  expect(buildExchangeListRequest(builtIn, getActiveExchangeFilter(builtIn, id))).toMatchObject(expected);
});

// `max_pages` is absent because this configuration sets none.
test('a list without filters is asked for as a whole, by the name that the server gave to its pages', () => {
  const config = resolve({});
  expect(getRecommendedExchangeIds(config)).toEqual([]);
  expect(buildExchangeListRequest(config, getActiveExchangeFilter(config, ''))).toEqual({
    endpoint: '/exchanges',
    query: { deprecated: false },
    pageParam: 'p',
  });
});
