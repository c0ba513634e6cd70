import { storage } from '@/core/storage/storage';
import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { findMisread } from '@/data/testing/spoilt';

import { DEFAULT_MARKET_HEADER, mergeMarketHeader, readMarketHeaderBase } from './models';
import { getMarketHeaderBaseQueryOptions } from './queries';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(startBackend);
afterAll(stopBackend);

const load = () => queryClient.fetchQuery({ ...getMarketHeaderBaseQueryOptions(), staleTime: 0 });

test('a reply without figures leaves the last good ones, on disk too', async () => {
  const header = await load();
  expect(Number(header.tether?.price_irt)).toBeGreaterThan(0);
  const stored = storage.get('cached_market_header_base');

  const body = { status: 'success', data: null };
  await switchBackend('answers', { method: 'GET', path: '/app/api/v1/pub/market/header', body });
  await expect(load()).rejects.toThrow('Invalid market header response');
  expect(storage.get('cached_market_header_base')).toBe(stored);
  queryClient.clear();
});

test('every figure is there, whatever the server left out', () => {
  const tether = { id: 1, price_change_percent_24h: 0, price_irt: '118000', pricedAt: 1 };
  expect(mergeMarketHeader(readMarketHeaderBase({ tether, market_cap: null }), 40)).toEqual({
    ...DEFAULT_MARKET_HEADER,
    tether,
    altcoin_season: 40,
  });
});

test('takes over nothing of a wrong kind', () => {
  const sent = {
    dominance: [{ id: 1, symbol: 'BTC', logo: 'btc.png', dominance: 54.2 }],
    tether: { id: 3, price_irt: 118_000, price_change_percent_24h: 0.1, pricedAt: 1 },
    market_cap: { value_usd: 3e12, value_change_percent_24h: -1 },
    fear_greed: {
      value: 60,
      update_time: 1_700_000_000,
      value_classification: 'Greed',
      value_classification_fa: 'طمع',
    },
  };
  expect(readMarketHeaderBase(sent)).toEqual(sent);
  expect(findMisread(readMarketHeaderBase, sent)).toEqual([]);
});
