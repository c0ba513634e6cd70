import type { MarketKind } from '@/data/coins/marketKind';
import { findMisread } from '@/data/testing/spoilt';

import {
  getHomeMarketAssetName,
  getHomeMarketChange,
  getHomeMarketPreview,
  normalizeHomeMarketAssets,
} from './homeMarket';

const row = { id: 7, slug: 'euro' };
const ad = { banner_destination: 'https://exchange.test', title: 'Buy' };

const idsOf = (rows: unknown, kind?: 'crypto' | 'fiat') => normalizeHomeMarketAssets(rows, kind).map(({ id }) => id);

test('keeps assets and ads, in the order of the server', () => {
  expect(idsOf([row, ad, { ...row, id: '12' }, ad, { ...ad, id: 9 }])).toEqual([7, -2, 12, -4, 9]);
  expect(idsOf([{ id: 7 }, null, 'row', { ...row, id: 0 }, { ...row, id: -3 }, { ...row, id: 12.5 }])).toEqual([]);
  expect(() => normalizeHomeMarketAssets(null)).toThrow('Invalid market list response');
});

test('hides an asset in the lists of its kind only', () => {
  const rows = [row, { ...row, id: 24900 }];
  expect(idsOf(rows, 'fiat')).toEqual([7]);
  expect(idsOf(rows, 'crypto')).toEqual([7, 24900]);
  const preview = getHomeMarketPreview([...rows, ...Array.from({ length: 18 }, () => row)], 'fiat');
  expect(preview.map(({ id }) => id)).toEqual(Array(15).fill(7));
});

test('reads figures that arrive as texts and leaves out what is none', () => {
  const sent = {
    ...row,
    usd: '12.5',
    toman: '1e3',
    rank: ' ',
    market_cap: true,
    deprecated: 'true',
    tags: [{ slug: 1 }],
    pricedAt: 1,
  };
  const [asset] = normalizeHomeMarketAssets([sent]);
  expect(asset).toEqual({
    ...row,
    symbol: '',
    name: '',
    fa_name: '',
    fa_symbol: '',
    logo: '',
    color: '',
    tags: [],
    deprecated: false,
    pricedAt: 1,
    usd: 12.5,
    toman: 1000,
  });
});

test('takes over nothing of a wrong kind', () => {
  const sent = [{ ...row, name: 'Euro', tags: [{ slug: 'fiat' }], usd: 1.1, price_change_percent_24h: 2 }, ad];
  expect(normalizeHomeMarketAssets(sent)).toMatchObject(sent);
  expect(findMisread(normalizeHomeMarketAssets, sent)).toEqual([]);
});

const changes = { price_change_percent_24h: 1, price_change_percent_irt_24h: 2 };

test.each<[string, MarketKind, object, number | undefined]>([
  ['a coin in dollars', 'crypto', changes, 1],
  ['never a coin in Toman', 'crypto', { price_change_percent_irt_24h: 2 }, undefined],
  ['a stablecoin in Toman', 'crypto', { ...changes, tags: [{ slug: 'stablecoin' }] }, 2],
  ['gold in Toman', 'gold', { ...changes, id: 1 }, 2],
  ['the ounce in dollars', 'gold', { ...changes, slug: 'gold-ounce' }, 1],
  ['a change of 0 counts', 'fiat', { price_change_percent_24h: 1, price_change_percent_irt_24h: 0 }, 0],
])('the change of a market row: %s', (_case, kind, asset, change) => {
  expect(getHomeMarketChange(asset, kind)).toBe(change);
});

test('the name of a market row', () => {
  const euro = { symbol: 'EUR', name: 'Euro', fa_name: 'یورو' };
  expect(getHomeMarketAssetName(euro, 'fiat', 'fa')).toBe('یورو');
  expect(getHomeMarketAssetName(euro, 'fiat', 'en')).toBe('Euro');
  expect(getHomeMarketAssetName(euro, 'crypto', 'fa')).toBe('EUR');
});
