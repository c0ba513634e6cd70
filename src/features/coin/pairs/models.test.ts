import { findMisread } from '@/data/testing/spoilt';

import { getCoinPairExchangeName, getCoinPairSymbols, normalizeCoinPair } from './models';

const read = (sent: object) => {
  const pair = normalizeCoinPair({ id: 7, ...sent });
  if (!pair) throw new Error('dropped');
  return pair;
};

test.each([0, -3, 2.5, '7', 2 ** 53, null])('drops a pair with the id %j', (id) => {
  expect(normalizeCoinPair({ id })).toBeUndefined();
});

test.each([
  ['0', undefined],
  ['', undefined],
  ['abc', undefined],
  [-1, undefined],
  ['12.5', 12.5],
])('reads the price %j as %j', (sent, price) => {
  expect(read({ price: sent, price_irt: sent })).toMatchObject({ price, priceIrt: price });
});

const withWebsite = (website: unknown) => ({ source: { exchange: { meta: { socials: { website } } } } });

test.each([
  [{ trading_url: ' HTTPS://a.example/btc ' }, 'HTTPS://a.example/btc'],
  [{ trading_url: 'javascript:alert(1)', ...withWebsite('https://b.example') }, 'https://b.example'],
  [withWebsite(['', 'ftp://c.example', ' https://c.example ']), 'https://c.example'],
  [{ trading_url: 'a.example' }, ''],
])('finds where to buy in %j', (sent, buyUrl) => {
  expect(read(sent).buyUrl).toBe(buyUrl);
});

test('names fall back from the exchange to its market and the pair', () => {
  const named = read({ source: { name: 'Avand', fa_name: 'آوند' }, base: { symbol: 'BTC' }, quote: { symbol: 'IRT' } });
  expect([getCoinPairExchangeName(named, 'fa'), getCoinPairExchangeName(named, 'en')]).toEqual(['آوند', 'Avand']);
  expect(getCoinPairSymbols(named)).toBe('BTC/IRT');
  const bare = read({ name: 'BTC-IRT', base: { symbol: 'BTC' } });
  expect([getCoinPairExchangeName(bare, 'fa'), getCoinPairSymbols(bare)]).toEqual(['BTC-IRT', 'BTC-IRT']);
});

test('takes over nothing of a wrong kind', () => {
  const exchange = { id: 3, slug: 'avand', name: 'Avand', fa_name: 'آوند', logo_url: 'avand.png' };
  const sent = { id: 7, name: 'BTC-IRT', price: 97_000, trading_url: 'https://a.example', source: { exchange } };
  expect(findMisread(normalizeCoinPair, sent)).toEqual([]);
});
