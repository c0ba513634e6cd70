import { getTradeDay, getTradeTime } from './transactionTime';

// the tests run in the time zone of their machine: a clock time that lies on another day in UTC is found for each
const offset = new Date(2025, 2, 21).getTimezoneOffset();
const hour = offset < 0 ? 0 : 23;

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 21, hour, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['fa', '1404/01/01', 21],
  ['en', '2025/03/21', 21],
  ['en', '2025/3/9', 9],
] as const)('records a trade at the present hour of its day on this phone: %s %s', (language, day, dayOfMonth) => {
  const time = getTradeTime(day, language);
  expect(time).toBe(new Date(2025, 2, dayOfMonth, hour, 30).toISOString());
  expect(getTradeDay(time!, 'en')).toBe(`2025/03/${String(dayOfMonth).padStart(2, '0')}`);
});
