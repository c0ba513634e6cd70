import type { PriceTick } from '@/data/coins/priceTick';

import { followCoin } from './followCoin';
import { subscribeToChannel } from './realtime';
import { UPDATE_THRESHOLD } from './tickWindow';

jest.mock('./realtime');

const listeners = new Set<(tick: PriceTick) => void>();
const publish = (tick: PriceTick) => listeners.forEach((listener) => listener(tick));

/** Notes all that one figure on screen is told. */
const follow = () => {
  const told: PriceTick[] = [];
  return { told, leave: followCoin(1, (tick) => void told.push({ ...tick })) };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(subscribeToChannel).mockImplementation((_name, listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
});
afterEach(() => jest.useRealTimers());

test('what only a tick in between has told is not lost', () => {
  const { told, leave } = follow();
  const first = { pusd: 1 };
  publish(first);
  publish({ pusd: 2, p24h: 5 });
  publish({ pusd: 3, p24h: null });
  jest.advanceTimersByTime(UPDATE_THRESHOLD);
  publish({ pusd: 4 });
  expect(told).toEqual([{ pusd: 1 }, { pusd: 4, p24h: 5 }]);
  expect(first).toEqual({ pusd: 1 });
  leave();
});

test('figures of one coin agree, whenever they have come', () => {
  const first = follow();
  publish({ pusd: 1 });
  jest.advanceTimersByTime(2000);
  const second = follow();
  expect(second.told).toEqual([{ pusd: 1 }]);
  publish({ pusd: 2 });
  jest.advanceTimersByTime(3000);
  publish({ pusd: 3 });
  expect(first.told).toEqual([{ pusd: 1 }, { pusd: 3 }]);
  expect(second.told).toEqual(first.told);

  first.leave();
  second.leave();
  const later = follow();
  publish({ pusd: 4 });
  expect(later.told).toEqual([{ pusd: 4 }]);
  later.leave();
});
