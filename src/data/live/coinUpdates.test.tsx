import { act, renderHook } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';

import { CoinModel } from '@/data/coins/coin';
import { getPriceChange } from '@/data/coins/priceChange';

import { applyCoinSocketUpdate, useCoinPriceUpdates, withNewestPrices } from './coinUpdates';
import { CoinEventEmitter } from './events';
import { getLivePriceSnapshot, publishSocketPrice, seedLivePriceFromCoin } from './livePrices';

const coin = CoinModel({ id: 1, usd: 5, toman: 100, price_change_percent_24h: 2, price_change_percent_irt_7d: 3 });

it.each([
  ['nothing', {}, {}],
  ['repeated values', { pusd: '5', pirt: 100, p24h: 2, pirt7d: 3 }, {}],
  ['prices of 0 and unreadable values', { pusd: 0, pirt: '', p24h: 'abc', p7d: null }, {}],
  ['a change of 0', { p24h: 0 }, { price_change_percent_24h: 0 }],
  ['a price as text', { pusd: '5.5' }, { usd: 5.5 }],
  [
    'a change that was unknown',
    { p7d: 0 },
    { available_price_change_fields: ['price_change_percent_24h', 'price_change_percent_7d'] },
  ],
  [
    'a Toman change that was unknown',
    { pirt24h: 0 },
    { available_irt_price_change_fields: ['price_change_percent_irt_7d', 'price_change_percent_irt_24h'] },
  ],
])('merges %s', (_, tick, changes) => {
  const merged = applyCoinSocketUpdate(coin, tick);
  expect(merged).toEqual({ ...coin, ...changes });
  expect(merged === coin).toBe(Object.keys(changes).length === 0);
});

const tick = (pusd: number) => act(async () => CoinEventEmitter.emit('coin_update_1', { pusd }));

it('redraws a row only for a new value, and shows a fetched record until the next tick', async () => {
  let draws = 0;
  const { result, rerender } = await renderHook(
    (record: CoinModel) => {
      draws += 1;
      return useCoinPriceUpdates(record).usd;
    },
    { initialProps: coin },
  );
  await tick(6);
  expect(result.current).toBe(6);
  const drawn = draws;
  await tick(6);
  expect(draws).toBe(drawn);
  expect(getLivePriceSnapshot(1)?.usd).toBe(6);

  await rerender(CoinModel({ id: 1, usd: 5.9 }));
  expect(result.current).toBe(5.9);
  await tick(6);
  expect(result.current).toBe(6);
});

it('a row whose record is older than what other pages show tells their price at once, with its own change or none', async () => {
  const old = { ...CoinModel({ id: 2, usd: 5, toman: 100, price_change_percent_24h: 2 }), pricedAt: 10 };
  seedLivePriceFromCoin({ id: 2, usd: 6, toman: 120, price_change_percent_irt_24h: 7, pricedAt: 20 });
  const { result } = await renderHook(useCoinPriceUpdates<CoinModel>, { initialProps: old });
  const { usd, toman } = result.current;
  const changes = (['usd', 'irt'] as const).map((currency) => getPriceChange(result.current, '24h', currency));
  expect([usd, toman, ...changes]).toEqual([6, 120, undefined, 7]);

  // a covered row follows what other pages are told, so that it is right when it is seen again
  await act(async () => seedLivePriceFromCoin({ id: 2, usd: 7, pricedAt: 30 }));
  expect(result.current.usd).toBe(7);

  // what a tick leaves out stays as it was
  publishSocketPrice(3, { pusd: 6 });
  expect(withNewestPrices({ ...old, id: 3 })).toMatchObject({ usd: 6, toman: 100, price_change_percent_24h: 2 });
});

it('a row agrees in its first frame with a figure beside it whose record is newer', async () => {
  const old = { ...CoinModel({ id: 4, usd: 5 }), pricedAt: 10 };
  const { result } = await renderHook(() => {
    useLayoutEffect(() => void seedLivePriceFromCoin({ id: 4, usd: 6, pricedAt: 20 }), []);
    return useCoinPriceUpdates(old).usd;
  });
  expect(result.current).toBe(6);
});
