/*
 * Checks what coin rows take from coinList: the visible title, the name read out and the price
 * change. In the tables the first entry names the case and the last is the expected result, with
 * the arguments between them.
 */
import { CoinModel } from '@/data/coins/coin';

import { getCoinListPriceChange, getCoinListTitle, getSpokenCoinName } from './coinList';

/**
 * The blank fa_symbol trims to '' and lets the title fall through to fa_name; with that emptied
 * too, XAU is left.
 */
const gold = { symbol: 'XAU', type: 'commodity', fa_symbol: ' ', fa_name: 'طلا' };

test.each([
  ['a coin keeps its symbol', { symbol: ' BTC ', type: 'coin', fa_name: 'بیت‌کوین' }, 'fa', 'BTC'],
  ['gold has a Persian name', gold, 'fa', 'طلا'],
  ['gold without one shows its symbol', { ...gold, fa_name: '' }, 'fa', 'XAU'],
  ['in English all show the symbol', gold, 'en', 'XAU'],
] as const)('the title of a row: %s', (_case, coin, language, title) => {
  expect(getCoinListTitle(coin, language)).toBe(title);
});

/**
 * In Persian the title is fa_symbol, which differs from USD and is read out as it is. In English
 * the title equals the symbol, so name takes its place.
 */
const dollar = { symbol: 'USD', name: 'US Dollar', type: 'fiat', fa_symbol: 'دلار آمریکا' };

test.each([
  ['a coin by its full name', { symbol: 'BTC', name: 'Bitcoin', type: 'coin', fa_name: 'بیت‌کوین' }, 'fa', 'Bitcoin'],
  ['a currency as it is written', dollar, 'fa', 'دلار آمریکا'],
  ['a currency in English', dollar, 'en', 'US Dollar'],
  ['one without a name by its symbol', { symbol: 'XYZ' }, 'en', 'XYZ'],
] as const)('a row is read out: %s', (_case, coin, language, name) => {
  expect(getSpokenCoinName(coin, language)).toBe(name);
});

const tags = [{ slug: 'StableCoin' }];
/**
 * The three figures differ so that a result tells which field was read. The first is a string and
 * has to come out as the number 1.5.
 */
const changes = { price_change_percent_24h: '1.5', price_change_percent_irt_24h: 3, price_change_percent_7d: 7 };

// An undefined or empty period counts as '24h'. A figure that cannot be read gives undefined, not
// 0, so that a row can tell no change from no data.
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
