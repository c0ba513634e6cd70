import { CoinModel } from '@/data/coins/coin';

import { orderCoins, sortWatchlistCoins } from './order';
import { createOrderSaver } from './orderSaver';

const coins = [
  CoinModel({ id: 1, usd: '9', price_change_percent_24h: 3, price_change_percent_7d: 1 }),
  CoinModel({ id: 2, usd: 10, price_change_percent_24h: 1, price_change_percent_7d: 3 }),
  CoinModel({ id: 3, usd: 70, price_change_percent_24h: 2, price_change_percent_7d: 2, deprecated: true }),
  CoinModel({ id: 4, usd: 8, price_change_percent_24h: -1 }),
];
const idsOf = (list: { id: number }[]) => list.map(({ id }) => id);

test.each([
  ['custom', '24h', [1, 2, 3, 4]],
  ['-price', '24h', [2, 1, 4, 3]],
  ['price_change', '24h', [4, 2, 1, 3]],
  // a change that is not known follows those that are
  ['price_change', '7d', [1, 2, 4, 3]],
])('by %s over %s', (sort, period, ids) => {
  expect(idsOf(sortWatchlistCoins(coins, sort, period))).toEqual(ids);
});

test('a coin that came after the order was made follows the others', () => {
  expect(idsOf(orderCoins(coins, [3, 1]))).toEqual([3, 1, 2, 4]);
});

test('several drops are one request, and another list does not replace the first', () => {
  jest.useFakeTimers();
  const save = jest.fn();
  const saver = createOrderSaver(save);
  saver.queue({ watchlistId: 7, assets: [1, 2, 3] });
  jest.advanceTimersByTime(900);
  saver.queue({ watchlistId: 7, assets: [2, 1, 3] });
  jest.advanceTimersByTime(900);
  expect(save).not.toHaveBeenCalled();
  saver.queue({ watchlistId: 8, assets: [5] });
  expect(save.mock.calls).toEqual([[{ watchlistId: 7, assets: [2, 1, 3] }]]);
  saver.flush();
  jest.runAllTimers();
  expect(save).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
