import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { CoinModel } from '@/data/coins/coin';
import type { PriceTick } from '@/data/coins/priceTick';

import { createCoinListSubscription } from './coinListSubscription';
import { CoinEventEmitter } from './events';
import { acquireRealtimeClient, subscribeToChannel } from './realtime';

jest.mock('./realtime');

const channels = new Map<string, (tick: PriceTick) => void>();
const release = jest.fn();
const heard = jest.fn();

const coins = Array.from({ length: 120 }, (_, index) => CoinModel({ id: index + 1 }));
const list = { coins, isFocused: true, itemHeight: 64 };

const scrolledTo = (y: number) =>
  ({
    nativeEvent: { contentOffset: { y }, layoutMeasurement: { height: 640 } },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

const tick = (coinId: number, pusd: number) => channels.get(`price:${coinId}`)?.({ pusd });
const nextFrame = () => jest.advanceTimersByTime(20);
const prices = () => heard.mock.calls.map(([{ pusd }]: [PriceTick]) => pusd);

let subscription: ReturnType<typeof createCoinListSubscription>;

beforeEach(() => {
  jest.useFakeTimers({ now: 1_700_000_000_000 });
  jest.clearAllMocks();
  jest.mocked(acquireRealtimeClient).mockReturnValue(release);
  jest.mocked(subscribeToChannel).mockImplementation((name, listener) => {
    channels.set(name, listener);
    return () => channels.delete(name);
  });
  for (const id of [1, 2, 60]) CoinEventEmitter.on(`coin_update_${id}`, heard);
  subscription = createCoinListSubscription(list);
  subscription.update(list);
});

afterEach(() => {
  subscription.stop();
  CoinEventEmitter.clearAllListeners('coin_update_');
  jest.useRealTimers();
});

it('follows the page on screen while the screen is focused', () => {
  expect([...channels.keys()].slice(48)).toEqual(['price:49', 'price:50']);

  subscription.handlers.handleScrollBegin();
  subscription.handlers.handleScroll(scrolledTo(3100));
  expect(channels.has('price:1')).toBe(true);
  subscription.handlers.handleScrollEnd(scrolledTo(3100));
  expect([...channels.keys()].slice(48)).toEqual(['price:99', 'price:100']);

  subscription.update({ ...list, isFocused: false });
  expect(channels.size).toBe(0);
  expect(release).toHaveBeenCalledTimes(1);
});

it('lets one tick of a coin through in five seconds', () => {
  tick(1, 10);
  nextFrame();
  jest.advanceTimersByTime(3000);
  tick(1, 11);
  nextFrame();
  jest.advanceTimersByTime(2000);
  tick(1, 12);
  nextFrame();
  expect(prices()).toEqual([10, 12]);
});

it('is not silenced by a clock that is set back', () => {
  tick(1, 10);
  jest.setSystemTime(1_600_000_000_000);
  tick(1, 11);
  nextFrame();
  expect(prices()).toEqual([11]);
});

it('holds the ticks while the rows move and tells them together afterwards', () => {
  subscription.handlers.handleScrollBegin();
  tick(1, 10);
  tick(2, 20);
  jest.advanceTimersByTime(6000);
  tick(1, 11);
  nextFrame();
  expect(heard).not.toHaveBeenCalled();

  subscription.handlers.handleScrollEnd(scrolledTo(0));
  expect(heard).not.toHaveBeenCalled();
  nextFrame();
  expect(prices()).toEqual([11, 20]);

  subscription.handlers.handleDragBegin();
  tick(2, 21);
  nextFrame();
  subscription.handlers.handleScrollEnd(scrolledTo(0));
  nextFrame();
  expect(heard).toHaveBeenCalledTimes(2);
});

it('tells the list how far it has scrolled while a row is moved too', () => {
  const onScroll = jest.fn();
  subscription.update({ ...list, onScroll });
  subscription.handlers.handleDragBegin();
  subscription.handlers.handleScroll(scrolledTo(640));
  expect(onScroll).toHaveBeenCalledWith(scrolledTo(640));
});

it('waits for the end of a scroll that nobody announces', () => {
  subscription.handlers.handleScroll(scrolledTo(64));
  tick(1, 10);
  jest.advanceTimersByTime(50);
  expect(heard).not.toHaveBeenCalled();
  jest.advanceTimersByTime(100);
  expect(prices()).toEqual([10]);
});

it('drops the tick of a coin that left the page', () => {
  subscription.handlers.handleScrollBegin();
  tick(1, 10);
  subscription.handlers.handleScrollEnd(scrolledTo(3100));
  nextFrame();
  expect(heard).not.toHaveBeenCalled();
});

it('follows the new rows of a changed list, which may have come while it was scrolled', () => {
  subscription.handlers.handleScrollBegin();
  subscription.update({ ...list, coins: [CoinModel({ id: 60 }), CoinModel({ id: 2, deprecated: true })] });
  nextFrame();
  subscription.handlers.handleScrollEnd(scrolledTo(0));
  expect([...channels.keys()]).toEqual(['price:60']);
});

it('follows nothing for a drop that is told after the list has gone', () => {
  subscription.handlers.handleDragBegin();
  subscription.stop();
  subscription.handlers.handleDragEnd();
  nextFrame();
  expect(channels.size).toBe(0);
});
