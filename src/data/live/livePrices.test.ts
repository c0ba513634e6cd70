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

const known = CoinModel({
  id: 10,
  usd: 100,
  toman: 5000,
  price_change_percent_24h: 1,
  price_change_percent_irt_24h: 2,
  pricedAt: 20,
});

it.each([
  ['a newer record', { usd: 101, price_change_percent_24h: 3, pricedAt: 30 }, [101, 3, 5000, 2]],
  ['an older record', { usd: 99, toman: 4900, price_change_percent_24h: 5, pricedAt: 10 }, [100, 1, 5000, 2]],
  ['a record of nobody knows when', { usd: 99 }, [100, 1, 5000, 2]],
  ['a newer price without its change', { usd: 101, pricedAt: 30 }, [101, undefined, 5000, 2]],
  ['the same price again, without its change', { usd: 100, pricedAt: 30 }, [100, 1, 5000, 2]],
  ['a change without its price', { price_change_percent_24h: 9, pricedAt: 30 }, [100, 1, 5000, 2]],
  ['a newer price in Toman alone', { toman: 5100, pricedAt: 30 }, [100, 1, 5100, undefined]],
])('a price and its change are those of one moment after %s', (id, record, shown) => {
  seedLivePriceFromCoin({ ...known, id });
  const { usd, toman, percentChanges, irtPercentChanges } = seedLivePriceFromCoin({ id, ...record })!;
  expect([usd, percentChanges['1d'], toman, irtPercentChanges['1d']]).toEqual(shown);
});

it('a price that is confirmed counts as new, wherever the record has been copied to', () => {
  jest.useFakeTimers();
  const [first, second, confirmed] = [5, 6, 5].map((usd) => {
    jest.advanceTimersByTime(60_000);
    return CoinModel({ id: 11, usd });
  });
  for (const record of [first, confirmed, { ...second }, CoinModel(second)]) seedLivePriceFromCoin(record);
  expect(getLivePriceSnapshot(11)?.usd).toBe(5);
  expect(getPricesSince(CoinModel(confirmed))).toBeUndefined();
  expect(getPricesSince(CoinModel(second))).toMatchObject({ pusd: 5 });
  jest.useRealTimers();
});

it('neither a clock that is set back nor a record of the future keeps an old price', () => {
  publishSocketPrice(12, { pusd: 1 });
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  seedLivePriceFromCoin(CoinModel({ id: 12, usd: 2 }));
  clock.mockRestore();
  seedLivePriceFromCoin(CoinModel({ id: 12, usd: 3, pricedAt: Date.now() + 60_000 }));
  expect(getLivePriceSnapshot(12)?.usd).toBe(2);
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
