import type { MarketHeaderBase } from '@/features/coins';

import { getMarketSummary } from './marketSummary';

const nothing = getMarketSummary(undefined);

test.each([
  ['a figure sent as text', { market_cap: { value_usd: '12.5' } }, { marketCap: 12.5 }],
  ['a fall', { market_cap: { value_change_percent_24h: -3 } }, { marketChange: -3 }],
  ['an impossible price', { tether: { price_irt: -5 } }, {}],
  ['an impossible mood', { fear_greed: { value: 101 } }, {}],
  ['a blank text', { fear_greed: { value: ' ' } }, {}],
  ['Bitcoin in small letters', { dominance: [null, { symbol: 'btc', dominance: '54.2' }] }, { bitcoinDominance: 54.2 }],
  ['no list of shares', { dominance: 'none' }, {}],
])('%s', (_case, header, figures) => {
  expect(getMarketSummary(header as unknown as MarketHeaderBase)).toEqual({ ...nothing, ...figures });
});
