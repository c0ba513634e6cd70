/*
 * Checks which description of a list is used, the servers' or the app's own, and what is adjusted
 * in it for each market. Descriptions are passed in under market_list_screens, as the remote
 * configuration has them. Most results are compared with toMatchObject, which looks only at the
 * keys named but still wants arrays of equal length.
 */
import { DEFAULT_CRYPTO_MARKET_LIST_CONFIG } from './defaultConfigs';
import { resolveMarketListConfig } from './resolveConfig';
import { remoteOptions } from './testing';

const pagination = { type: 'page' };
const clientSorted = { endpoint: '/fiats', pagination, sort_mode: 'client' };
/**
 * Wraps a description of the crypto list alone, next to the shared remote options.
 */
const resolveCrypto = (crypto: object) =>
  resolveMarketListConfig({ ...remoteOptions, market_list_screens: { crypto } });
/**
 * A missing list gives undefined, so the comparison fails with a readable difference instead of an
 * exception.
 */
const ids = (entries: { id: string }[] | undefined) => entries?.map(({ id }) => id);

it('has a list of coins before the remote configuration has come', () => {
  const config = resolveMarketListConfig(undefined);
  expect(config).toMatchObject({
    source: 'default',
    default_sort: 'rank_asc',
    toolbar: [{ type: 'sort' }, { type: 'advanced' }],
    advanced_sheet: { fields: ['Rank', 'MarketCap', 'Volume', 'Dominance', 'PriceChange'] },
  });
  expect(ids(config.quick_filters)).toEqual(['all', 'gainers', 'losers']);
  expect(config.row_change_period_field).toBeUndefined();
});

it('prefers the description of the servers, unless it cannot serve', () => {
  const described = { request: { default: { endpoint: '/coins', pagination } } };
  expect(resolveCrypto(described)).toMatchObject({ source: 'server', request: { default: { endpoint: '/coins' } } });
  // The parser refuses version 2, and the app's own description takes over although the request
  // itself is usable.
  expect(resolveCrypto({ ...described, version: 2 }).source).toBe('default');
});

it('asks the advanced endpoint for the top coins by rank', () => {
  // Relies on the category being the first field; the other six appear below as empty objects,
  // only to make the lengths agree.
  const [tag, ...fields] = DEFAULT_CRYPTO_MARKET_LIST_CONFIG.fields;
  // The top-200 option has a real true and becomes a range of ranks beside its x. The memes option
  // has the text 'true', which is no flag and must stay.
  const crypto = {
    ...DEFAULT_CRYPTO_MARKET_LIST_CONFIG,
    fields: [{ ...tag, option_params: { 'top-200': { top200: true, x: 1 }, memes: { top100: 'true' } } }, ...fields],
    request: { default: { endpoint: '/market', pagination } },
  };
  expect(resolveCrypto(crypto)).toMatchObject({
    fields: [
      { option_params: { 'top-200': { x: 1, minRank: 1, maxRank: 200 }, memes: { top100: 'true' } } },
      {},
      {},
      {},
      {},
      {},
      {},
    ],
    request: { default: { endpoint: '/market/advanced' } },
  });
});

it('knows no ranks of gold and currencies', () => {
  // The default sort, the quick filter and the first column all depend on rank. The only client
  // sort key is for the change, so that column can gain sorts while the price cannot.
  const fiat = {
    request: { default: { ...clientSorted, client_sort_keys: { 'price_change_{period}': 'x' } } },
    sort_options: [
      { id: 'rank', value: 'rank_asc', default: true },
      { id: 'name', value: 'name_asc', fa_name: 'بیشترین افت' },
    ],
    quick_filters: [{ id: 'last', set: { sort: 'rank_desc' } }],
    header_columns: [{ id: 'rank', asc: 'rank_asc' }, { id: 'price' }, { id: 'change' }],
  };
  // With rank_asc gone, the default moves to the option that is left.
  const config = resolveMarketListConfig({ market_list_screens: { fiat } }, 'fiat');
  expect(config).toMatchObject({
    default_sort: 'name_asc',
    sort_options: [{ id: 'name', fa_name: 'بیشترین ضرر' }],
    quick_filters: [],
  });
  // Mapping to tuples makes the absent sorts visible as undefined.
  expect(config.header_columns.map(({ id, asc, desc }) => [id, asc, desc])).toEqual([
    ['rank', undefined, undefined],
    ['price', undefined, undefined],
    ['change', 'price_change_{period}_asc', 'price_change_{period}_desc'],
  ]);
});

it('lets the app sort gold by price and change', () => {
  const config = resolveMarketListConfig(undefined, 'gold');
  expect(config.default_sort).toBe('price_desc');
  expect(config.request.default.base_query).toEqual({ tag: 'golds' });
  // Only the last two of the four columns can be sorted.
  expect(config.header_columns.map(({ asc }) => Boolean(asc))).toEqual([false, false, true, true]);
});
