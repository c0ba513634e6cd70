/*
 * Checks which ranges of time getBuyPeriod gives for a written date, in the Persian and the
 * Gregorian calendar, and when it leaves the monthly range or the whole period out.
 */
import { getBuyPeriod } from './buyPeriod';

/**
 * Months count from 0, so this is noon on 1 May 2025. The range of today ends at this moment, not
 * at midnight.
 */
const now = new Date(2025, 4, 1, 12);
const at = (...parts: [number, number, number, number?]) => new Date(...parts).getTime();
const endOfToday = new Date(2025, 4, 1, 23, 59, 59, 999).getTime();

test.each([
  ['1404/02/11', 'fa', { isToday: true, day: { from: at(2025, 4, 1), to: now.getTime() } }],
  // one day back, but another month: a purchase is due
  ['2025/4/30', 'en', { isToday: false, months: { from: at(2025, 3, 30), to: endOfToday } }],
  ['1403/12/30', 'fa', { isToday: false, months: { from: at(2025, 2, 20), to: endOfToday } }],
] as const)('asks prices for %s (%s)', (date, language, period) => {
  expect(getBuyPeriod(date, language, now)).toMatchObject(period);
});

test('there are no monthly purchases within the first month', () => {
  // 30 days have passed, but both dates lie in May, so monthsAgo is 0.
  expect(getBuyPeriod('2025/5/1', 'en', new Date(2025, 4, 31))).not.toHaveProperty('months');
  // Esfand of 1404 has 29 days, unlike that of the leap year 1403 above.
  expect(getBuyPeriod('1404/12/30', 'fa', now)).toBeUndefined();
});
