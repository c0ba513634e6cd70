import { AppState, type AppStateStatus } from 'react-native';

import { queryClient } from '@/data/cache/queryClient';
import { CoinModel } from '@/data/coins/coin';

import { apiUpdateWatchlistOrder } from './api';
import { sendOrder } from './sendOrder';

jest.mock('./api');

const send = jest.mocked(apiUpdateWatchlistOrder);
const key = ['user', 'watchlist', 7];
const list = { watchlist_id: 7, coins: [1, 2, 3].map((id) => CoinModel({ id })) };
const getShown = () => queryClient.getQueryData<typeof list>(key)?.coins.map(({ id }) => id);
const order = (...assets: number[]) => ({ watchlistId: 7, assets });
const lost = { status: 0, message: '' };
const late = { ...lost, hasTimedOut: true };

let tellState: (state: AppStateStatus) => void;
beforeEach(() => {
  Object.assign(AppState, { currentState: 'active' });
  queryClient.setQueryData(key, list);
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    tellState = listener;
    return { remove: jest.fn() };
  });
});
afterEach(() => {
  jest.resetAllMocks();
  queryClient.clear();
});

test('orders go one after the other, and neither an answer nor an older reply brings a former one back', async () => {
  const first = Promise.withResolvers<undefined>();
  send.mockReturnValueOnce(first.promise as never).mockResolvedValue(undefined as never);
  const early = Promise.withResolvers<typeof list>();
  const asked = queryClient.fetchQuery({ queryKey: key, queryFn: () => early.promise });
  const sent = sendOrder(order(2, 1, 3));
  void sendOrder(order(3, 2, 1));
  void sendOrder(order(3, 1, 2));
  expect(send).toHaveBeenCalledTimes(1);
  early.resolve(list);
  await asked;
  first.resolve(undefined);
  await sent;
  expect(send.mock.calls).toEqual([[order(2, 1, 3)], [order(3, 1, 2)]]);
  expect(getShown()).toEqual([3, 1, 2]);
});

test('an order that waits behind another does not wait when the app is left', async () => {
  const first = Promise.withResolvers<undefined>();
  send.mockReturnValueOnce(first.promise as never).mockResolvedValue(undefined as never);
  const sent = sendOrder(order(2, 1, 3));
  void sendOrder(order(3, 2, 1));
  tellState('background');
  expect(send).toHaveBeenLastCalledWith(order(3, 2, 1));
  first.reject(lost);
  await sent;
  // the one that hung may have arrived after it
  expect(send).toHaveBeenCalledTimes(3);
  expect(send).toHaveBeenLastCalledWith(order(3, 2, 1));
});

test('an order whose answer got lost is sent again at once, as long as there is no newer one', async () => {
  send.mockRejectedValueOnce(lost).mockResolvedValue(undefined as never);
  await sendOrder(order(2, 1, 3));
  expect(send.mock.calls).toEqual([[order(2, 1, 3)], [order(2, 1, 3)]]);
});

test('an order that got no answer goes once more on the next return, unless a newer one has', async () => {
  send.mockRejectedValueOnce(late).mockResolvedValue(undefined as never);
  await expect(sendOrder(order(2, 1, 3))).rejects.toBe(late);
  tellState('background');
  expect(send).toHaveBeenCalledTimes(1);
  tellState('active');
  expect(send).toHaveBeenLastCalledWith(order(2, 1, 3));
  await new Promise(setImmediate);

  send.mockRejectedValueOnce(late);
  await expect(sendOrder(order(1, 3, 2))).rejects.toBe(late);
  await sendOrder(order(3, 2, 1));
  const { length } = send.mock.calls;
  tellState('active');
  expect(send).toHaveBeenCalledTimes(length);
});
