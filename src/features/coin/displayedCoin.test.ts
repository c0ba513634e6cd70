import { CoinDetailModel } from '@/data/coins/coin';

import { getCoinTitle, getDisplayedCoin } from './displayedCoin';

const none = CoinDetailModel();
const bitcoin = CoinDetailModel({ id: 1, slug: 'bitcoin', name: 'Bitcoin', fa_name: 'بیت‌کوین', symbol: 'BTC' });

test.each([
  ['its own record', { idOrSlug: 1, fetched: bitcoin, current: none }, bitcoin],
  ['the current coin with that id', { idOrSlug: 1, current: bitcoin }, bitcoin],
  ['the current coin with that slug', { idOrSlug: 'bitcoin', current: bitcoin }, bitcoin],
  ['no coin for an id in a text', { idOrSlug: '1', current: bitcoin }, none],
  ['no other coin', { idOrSlug: 2, current: bitcoin }, none],
  ['no coin when there is none', { idOrSlug: '', current: none }, none],
  ['the current coin when the reply had none', { idOrSlug: 1, fetched: none, current: bitcoin }, bitcoin],
])('shows %s', (_what, sources, shown) => {
  expect(getDisplayedCoin(sources)).toEqual(shown);
});

test.each([
  ['fa', bitcoin, 'بیت‌کوین (BTC)'],
  ['en', bitcoin, 'Bitcoin (BTC)'],
  ['fa', { ...bitcoin, fa_name: '' }, 'Bitcoin (BTC)'],
  ['fa', { ...bitcoin, fa_name: '', name: '' }, 'BTC'],
  ['fa', none, ''],
] as const)('is titled in %s', (language, coin, title) => {
  expect(getCoinTitle(coin, language)).toBe(title);
});
