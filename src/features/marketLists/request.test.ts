/*
 * Checks how a list configuration and the user's choices turn into one request: its mode,
 * endpoint, query and client sort, and the page parameters added last. Configurations come from
 * createList, from the resolver without remote data, or from a small description run through the
 * parser. Queries are compared with toEqual, so a parameter too many fails as surely as a missing
 * one.
 */
import { parseMarketListConfig } from './parseConfig';
import { buildMarketListRequest, withPage } from './request';
import { resolveMarketListConfig } from './resolveConfig';
import { createList } from './testing';

const { config, initial } = createList();
/**
 * Sorts keep the {period} placeholder in the state; it is filled in only while the request is
 * built.
 */
const gainers = 'price_change_{period}_desc';

// In the last case the category gives ranks 1 to 100 and the typed minimum of 50 replaces only the
// 1. A maximum of 0 must survive, as it is a bound like any other.
it.each([
  ['nothing chosen', initial, { sort: 'rank_asc' }],
  [
    'a category that is a range of ranks',
    { sort: gainers, values: { tag: 'top-100', MarketCap: { min: 5 } } },
    { sort: 'price_change_24h_desc', verified: true, minRank: 1, maxRank: 100, minMarketCap: 5 },
  ],
  [
    'a range that needs the period, and one that wins over the category',
    { sort: 'price_desc', values: { tag: 'top-100', period: '7d', PriceChange: { max: 0 }, Rank: { min: 50 } } },
    { sort: 'price_desc', priceChangePeriod: '7d', minRank: 50, maxRank: 100, maxPriceChange: 0 },
  ],
])('asks for coins with %s', (_case, state, query) => {
  expect(buildMarketListRequest(config, state)).toMatchObject({ mode: 'default', endpoint: '/market/advanced' });
  expect(buildMarketListRequest(config, state).query).toEqual({ ...query, deprecated: false });
});

it('sorts by the change of a day while the periods are not known yet', () => {
  // Without remote data and with no period chosen, the placeholder still has to become 24h.
  const early = resolveMarketListConfig(undefined);
  expect(buildMarketListRequest(early, { sort: gainers, values: {} }).query.sort).toBe('price_change_24h_desc');
});

it('leaves it to the app to sort gold', () => {
  const gold = createList('gold').config;
  const request = buildMarketListRequest(gold, { sort: 'price_change_{period}_asc', values: { period: '7d' } });
  expect(request).toMatchObject({
    endpoint: '/commodity',
    max_pages: 10,
    client_sort: { field: 'price_change_percent_irt_7d', direction: 'asc' },
  });
  // No sort is sent here, because the mode is sorted by the client.
  expect(request.query).toEqual({ tag: 'golds', deprecated: false });
  // No client sort key matches a name, so the rows stay as the server ordered them.
  expect(buildMarketListRequest(gold, { sort: 'name_asc', values: {} }).client_sort).toBeUndefined();
});

it('has a request of its own for ranges, in pages by offset', () => {
  // Page 3 of 50 rows begins after (3 - 1) * 50 = 100 rows.
  const pagination = { type: 'offset', page_size: 50 };
  const described = parseMarketListConfig(
    {
      request: {
        default: { endpoint: '/coins', pagination: { type: 'page', param: 'p' } },
        advanced: { endpoint: '/search', pagination, base_query: { deprecated: true, all: 1 } },
      },
      fields: [{ key: 'Cap', type: 'range' }],
    },
    undefined,
    'server',
  );
  // Also narrows the type, so the calls below get a configuration that is surely there.
  if (!described) throw new Error('refused');
  const plain = buildMarketListRequest(described, { sort: '', values: {} });
  // One active range is enough to switch to the advanced mode, whose base query loses its
  // deprecated: true to the final false.
  const ranged = buildMarketListRequest(described, { sort: '', values: { Cap: { min: 1 } } });
  expect([plain.mode, plain.endpoint, withPage(plain, 3)]).toEqual(['default', '/coins', { deprecated: false, p: 3 }]);
  expect([ranged.mode, ranged.endpoint, withPage(ranged, 3)]).toEqual([
    'advanced',
    '/search',
    { all: 1, minCap: 1, deprecated: false, limit: 50, offset: 100 },
  ]);
});
