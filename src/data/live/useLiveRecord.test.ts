import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { getPriceTime } from '@/data/coins/pricedAt';
import type { PriceTick } from '@/data/coins/priceTick';

import { publishSocketPrice } from './livePrices';
import { subscribeToChannel } from './realtime';
import { useLiveRecord } from './useLiveRecord';

jest.mock('./realtime', () => ({ acquireRealtimeClient: () => () => {}, subscribeToChannel: jest.fn() }));

const apply = (record: { id: number; price: number; pricedAt: number }, { pusd }: PriceTick) => ({
  ...record,
  price: Number(pusd),
});

test('a record has the newest price that any page was told, until it is fetched anew', async () => {
  AppState.currentState = 'active';
  jest.useFakeTimers();
  let publish = (_tick: PriceTick) => {};
  jest.mocked(subscribeToChannel).mockImplementation((_name, listener) => {
    publish = listener;
    return () => {};
  });
  const fetched = { id: 5, price: 1, pricedAt: getPriceTime() };
  const { result, rerender } = await renderHook(useLiveRecord<typeof fetched>, {
    initialProps: { fetched, isFocused: true, apply },
  });
  const price = () => result.current?.price;
  expect(price()).toBe(1);
  jest.advanceTimersByTime(10);
  await act(async () => publish({ pusd: 2 }));
  expect(price()).toBe(2);

  await rerender({ fetched, isFocused: false, apply });
  jest.advanceTimersByTime(10);
  await act(async () => void publishSocketPrice(5, { pusd: 3 }));
  expect(price()).toBe(3);
  await rerender({ fetched, isFocused: true, apply });
  expect(price()).toBe(3);

  await rerender({ fetched: { id: 5, price: 4, pricedAt: getPriceTime() }, isFocused: true, apply });
  expect(price()).toBe(4);
  jest.useRealTimers();
});
