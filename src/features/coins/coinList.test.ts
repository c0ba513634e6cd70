import { CoinModel } from '@/data/coins/coin';

import { getCoinListPriceChange, getCoinListTitle } from './coinList';

const gold = { symbol: 'XAU', type: 'commodity', fa_symbol: ' ', fa_name: 'طلا' };

test.each([
  ['a coin keeps its symbol', { symbol: ' BTC ', type: 'coin', fa_name: 'بیت‌کوین' }, 'fa', 'BTC'],
  ['gold has a Persian name', gold, 'fa', 'طلا'],
  ['gold without one shows its symbol', { ...gold, fa_name: '' }, 'fa', 'XAU'],
  ['in English all show the symbol', gold, 'en', 'XAU'],
] as const)('the title of a row: %s', (_case, coin, language, title) => {
  expect(getCoinListTitle(coin, language)).toBe(title);
});

const tags = [{ slug: 'StableCoin' }];
const changes = { price_change_percent_24h: '1.5', price_change_percent_irt_24h: 3, price_change_percent_7d: 7 };

test.each([
  ['in dollars', changes, undefined, 1.5],
  ['of the asked period', changes, '7d', 7],
  ['in Toman for a stablecoin', { ...changes, tags }, '24h', 3],
  ['in Toman for a currency', { ...changes, type: 'fiat' }, '24h', 3],
  ['in dollars for the ounce', { ...changes, type: 'commodity', slug: 'gold-ounce' }, '24h', 1.5],
  ['none over a year for a young coin', CoinModel(changes), '1y', undefined],
  ['in dollars when the Toman one was not sent', { ...changes, tags, available_irt_price_change_fields: [] }, '', 1.5],
  ['none at all', { price_change_percent_24h: 'n/a' }, '24h', undefined],
])('the change of a row: %s', (_case, coin, period, change) => {
  expect(getCoinListPriceChange(coin, period)).toBe(change);
});
