import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { findMisread } from '@/data/testing/spoilt';

import { ExchangeDetailModel } from '../models';
import { apiGetExchangePairs } from './api';
import { getPairContractTypes } from './contractTypes';
import { ExchangePair } from './models';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(startBackend);
afterAll(() => {
  stopBackend();
  queryClient.clear();
});

test.each([
  [
    [{ slug: 'x-spot' }, { slug: 'x-OTC' }],
    ['otc', 'spot'],
  ],
  [[{ slug: 'x-spot' }, { slug: 'x-otc', deprecated: true }], ['spot']],
  [
    [{ slug: ' ', name: 'main spot ' }, { name: 'OTC' }],
    ['otc', 'spot'],
  ],
  [[{ slug: 'hotspot', name: 'Spot' }, { slug: 'x_otc' }, { slug: 'spot-market' }, {}], []],
])('the markets of %j', (sources, types) => {
  expect(getPairContractTypes(ExchangeDetailModel({ sources }).sources)).toEqual(types);
});

test('takes over nothing of a wrong kind', () => {
  const sent = {
    id: 5,
    price: 0.5,
    price_irt: 5e4,
    volume: 1e6,
    volume_percentage: 12.5,
    trading_url: 'https://exchange.test/btc',
    base: { name: 'Bitcoin', symbol: 'BTC', logo_url: 'https://exchange.test/btc.png' },
    quote: { symbol: 'IRT' },
  };
  expect(ExchangePair(sent)).toMatchObject({ price: 0.5, priceIrt: 5e4, volume: 1e6, symbols: 'BTC/IRT' });
  // an id may be a text
  expect(findMisread(ExchangePair, sent)).toEqual(['.id: "text"']);
  expect(ExchangePair({ id: 5, volume: '0', trading_url: 'tel:110' })).toMatchObject({ symbols: '', tradingUrl: '' });
});

test('an empty entry makes no blank row, and a reply without a list fails', async () => {
  const answer = (data: unknown) =>
    switchBackend('answers', {
      method: 'GET',
      path: '/app/api/v1/pub/exchanges/pairs',
      times: 1,
      body: { status: 'success', data },
    });
  const key = { exchangeSlug: 'avand', search: '', page: 1 };
  await answer([null, { id: 1 }]);
  expect(await apiGetExchangePairs(key)).toHaveLength(1);
  await answer({ id: 1 });
  await expect(apiGetExchangePairs(key)).rejects.toThrow('Invalid exchange pairs response');
});
