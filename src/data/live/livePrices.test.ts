import { CoinModel } from '@/data/coins/coin';

import {
  getLivePriceSnapshot,
  getPricesSince,
  publishSocketPrice,
  seedLivePriceFromCoin,
  subscribeToLivePrice,
} from './livePrices';

it('keeps what a tick does not tell', () => {
  expect(publishSocketPrice('a', { p24h: 1 })).toBeUndefined();
  publishSocketPrice('a', { pusd: '0.5', p24h: 1, pirt7d: 2 });
  publishSocketPrice('a', { pusd: 'abc', pirt: 900, p7d: 0 });
  publishSocketPrice('a', { pusd: 0, pirt: 900 });
  expect(getLivePriceSnapshot('a')).toMatchObject({
    usd: 0.5,
    toman: 900,
    percentChange24h: 1,
    percentChanges: { '1d': 1, '7d': 0 },
    irtPercentChanges: { '7d': 2 },
  });
});

it('tells the listeners of a coin only about changes', () => {
  const listener = jest.fn();
  const leave = subscribeToLivePrice(7, listener);
  const first = publishSocketPrice(7, { pusd: 1, p7d: 2 });
  expect(publishSocketPrice('7', { pusd: '1', p7d: 2 })).toBe(first);
  publishSocketPrice(8, { pusd: 1 });
  expect(listener).toHaveBeenCalledTimes(1);
  publishSocketPrice(7, { p7d: 3 });
  expect(listener).toHaveBeenCalledTimes(2);
  leave();
  publishSocketPrice(7, { pusd: 2 });
  expect(listener).toHaveBeenCalledTimes(2);
});

it('takes from a fetched record only the periods that were sent', () => {
  publishSocketPrice(9, { pusd: 1, p24h: 5, p7d: 7 });
  seedLivePriceFromCoin(CoinModel({ id: 9, usd: 2, price_change_percent_24h: 0 }));
  expect(getLivePriceSnapshot(9)).toMatchObject({ usd: 2, percentChanges: { '1d': 0, '7d': 7 } });
});

it('a record that a list has had for longer brings no older price to another one', () => {
  const clock = jest.spyOn(Date, 'now');
  const [old, newer] = [1, 2].map((usd, minute) => {
    const record = CoinModel({ id: 10, usd });
    clock.mockReturnValue(minute * 60_000);
    getPricesSince(record);
    return record;
  });
  clock.mockRestore();
  seedLivePriceFromCoin(old);
  expect(getPricesSince(newer!)).toBeUndefined();
  seedLivePriceFromCoin(newer);
  seedLivePriceFromCoin(old);
  expect(getLivePriceSnapshot(10)?.usd).toBe(2);
});

it('forgets the oldest of more than 500 coins, but none that is watched', () => {
  const leave = subscribeToLivePrice('old1', () => {});
  for (const id of ['old1', 'old2']) publishSocketPrice(id, { pusd: 1 });
  for (let id = 1000; id < 1499; id++) publishSocketPrice(id, { pusd: 1 });
  expect(getLivePriceSnapshot('old1')).toBeDefined();
  expect(getLivePriceSnapshot('old2')).toBeUndefined();
  expect(getLivePriceSnapshot(1000)).toBeDefined();
  leave();
});
