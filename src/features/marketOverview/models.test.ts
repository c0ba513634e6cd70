import { readRecord } from '@/data/requests/readers';
import { findMisread } from '@/data/testing/spoilt';

import { buildIndexSeries } from './indices';
import { readNetworkFee } from './models';

const bitcoin = { id: 1, name: 'Bitcoin', name_fa: 'بیت‌کوین', symbol: 'BTC', logo: 'a', color: '#f7931a' };
const shares = { data: [{ 1: [[1000, 59]] }], meta: { dominance: [bitcoin] } };

const readShares = (reply: unknown) => {
  const { data, meta } = readRecord(reply);
  return buildIndexSeries({ data, meta }, 'dominance', 'blue');
};
const readMood = (data: unknown) => buildIndexSeries({ data, meta: undefined }, 'fear-and-greed', 'blue');

test.each<[string, (reply: unknown) => unknown, object]>([
  ['network fee', readNetworkFee, { ...bitcoin, fa_network: 'شبکه', fee: 1.5, gas_price: '3' }],
  ['chart of shares', readShares, shares],
  ['chart of the mood', readMood, [{ timestamp: 1000, value: 40 }]],
])('a spoilt %s is read without its faults', (_what, read, reply) => {
  expect(findMisread(read, reply)).toEqual([]);
});
