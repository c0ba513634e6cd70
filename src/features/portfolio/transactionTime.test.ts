/*
 * Checks how a trade that is entered by day gets a time, how that time is read back as a day, and
 * how it is moved to a free second among other trades. The clock is frozen, so the expected times
 * can be written out in full.
 */
import { parseDate } from '@internationalized/date';

import { writeDateInput } from '@/ui/inputs/parseDateInput';

import { findFreeTime, getTradeDay, getTradeTime } from './transactionTime';

const now = '2025-03-21T16:30:12.345Z';
beforeEach(() => jest.useFakeTimers({ now: new Date(now) }));
afterEach(() => jest.useRealTimers());

/**
 * Worked out before the clock is frozen, which does no harm as it depends on the given time alone.
 */
const today = getTradeDay(now)!;

test('a trade of today has the present time, one of a past day an hour that lies on its date nearly everywhere', () => {
  expect(getTradeTime(today)).toBe(now);
  // Only the hour is fixed at 10 UTC; the minutes and the rest come from the present time.
  const time = getTradeTime(parseDate('2025-03-09'));
  expect(time).toBe('2025-03-09T10:30:12.345Z');
  // These include both ends: 10:30 UTC is 00:30 in Honolulu and 23:30 in Auckland, still the same
  // date. The en-CA locale writes dates as year-month-day.
  for (const timeZone of ['Pacific/Honolulu', 'America/Los_Angeles', 'Asia/Tehran', 'Pacific/Auckland']) {
    expect(new Date(time).toLocaleDateString('en-CA', { timeZone })).toBe('2025-03-09');
  }
});

test('the fields begin with the day of a stored trade', () => {
  const day = getTradeDay(getTradeTime(parseDate('2025-03-21')))!;
  expect(writeDateInput(day, 'fa')).toBe('1404/01/01');
  expect(writeDateInput(day, 'en')).toBe('2025/03/21');
  expect(getTradeDay('')).toBeUndefined();
});

const at = (clock: string, type: 'buy' | 'sell') => ({ type, time: `2025-03-09T${clock}Z` });

// In the fourth case the purchase at 10:50:00 pushes the sale to 10:50:01, which is taken, so it
// moves on to 10:50:02. Purchases move backwards in the same way, and a trade of another day sets
// no limit.
test.each([
  ['sell', '10:30:12', [], '10:30:12'],
  ['sell', '10:30:12', [at('10:20:00', 'buy')], '10:30:12'],
  // bought that day, and stored for later
  ['sell', '10:30:12', [at('10:50:00', 'buy'), at('10:40:00', 'buy')], '10:50:01'],
  ['sell', '10:30:12', [at('10:50:00', 'buy'), at('10:50:01', 'sell')], '10:50:02'],
  // the day of a purchase is corrected to the one of its sale
  ['buy', '10:30:12', [at('10:20:00', 'sell')], '10:19:59'],
  ['buy', '10:30:12', [at('10:30:12', 'buy')], '10:30:11'],
  ['sell', '10:30:12', [{ type: 'buy', time: '2025-03-11T10:50:00Z' }], '10:30:12'],
] as const)('a trade finds its place within the day: %s at %s', (type, clock, others, expected) => {
  expect(findFreeTime(at(clock, type), others)).toBe(`2025-03-09T${expected}.000Z`);
});
