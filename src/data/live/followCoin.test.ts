import { createTickWindow, UPDATE_THRESHOLD } from './tickWindow';

test('what only a tick in between has told is not lost', () => {
  jest.useFakeTimers();
  const ticks = createTickWindow();
  const first = { pusd: 1 };
  expect(ticks.accept(1, first)).toBe(first);
  expect(ticks.accept(1, { pusd: 2, p24h: 5 })).toBeUndefined();
  expect(ticks.accept(1, { pusd: 3, p24h: null })).toBeUndefined();
  jest.advanceTimersByTime(UPDATE_THRESHOLD);
  expect(ticks.accept(1, { pusd: 4 })).toEqual({ pusd: 4, p24h: 5 });
  expect(first).toEqual({ pusd: 1 });
  jest.useRealTimers();
});
