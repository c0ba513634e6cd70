/*
 * Pins down which forms of time readTime accepts, what the other functions give for values that
 * name no time, and where ages change from one unit to the next. One fixed instant serves as the
 * expected result of the readings and as the present moment of the ages.
 */
import { _calculateTime, calculateTimeDifference, readTime } from './dates';

/**
 * Months count from zero here, so 4 is May.
 */
const may = Date.UTC(2024, 4, 1, 10, 20, 30);

// Each row names the same instant: 13:50:30 at +0330 is 10:20:30 in UTC.
test.each([
  ['milliseconds', may],
  ['seconds', may / 1000],
  ['seconds as text', String(may / 1000)],
  ['ISO text', '2024-05-01T10:20:30.000000Z'],
  ['ISO text of another zone', '2024-05-01T13:50:30+0330'],
  ['database text', '2024-05-01 10:20:30'],
  ['database text without leading zeros', ' 2024-5-1 10:20:30 '],
])('reads %s', (_form, value) => {
  expect(readTime(value)).toBe(may);
});

test('an ISO text without a zone is local time, a date alone the start of its day in UTC', () => {
  expect(readTime('2024-05-01T10:20:30')).toBe(new Date(2024, 4, 1, 10, 20, 30).getTime());
  expect(readTime('2024-05-01')).toBe(Date.UTC(2024, 4, 1));
});

// The numbers fail by size: 9e15 milliseconds lies beyond what a date can hold, and the twenty
// nines are read as a number and end the same way. The text -1e99 fits neither accepted pattern.
test.each([
  [undefined],
  [null],
  [''],
  ['soon'],
  ['0000-00-00 00:00:00'],
  [{}],
  [9e15],
  ['-1e99'],
  ['99999999999999999999'],
])('%j names no time', (value) => {
  expect(readTime(value)).toBeNaN();
  expect(calculateTimeDifference(value, 'fa', may)).toEqual(['']);
  expect(_calculateTime(value, 'fa')).toBe('');
});

describe('ages', () => {
  const minute = 60;
  const day = 24 * 60 * minute;
  // The rows sit at the edges of the units. A time in the future, -100, counts as just now. 362
  // days are past the 360 that end the months but short of 365, so the count of 0 years is raised
  // to 1.
  test.each([
    [-100, 'moments ago', 'لحظاتی قبل'],
    [59, 'moments ago', 'لحظاتی قبل'],
    [minute, '1 minute ago ', '۱ دقیقه قبل '],
    [7 * day - minute, '6 days ago ', '۶ روز قبل '],
    [7 * day, '1 week ago ', '۱ هفته قبل '],
    [29 * day, '4 weeks ago ', '۴ هفته قبل '],
    [30 * day, '1 month ago ', '۱ ماه قبل '],
    [359 * day, '11 months ago ', '۱۱ ماه قبل '],
    [362 * day, '1 year ago ', '۱ سال قبل '],
    [730 * day, '2 years ago ', '۲ سال قبل '],
  ])('%s seconds', (seconds, english, persian) => {
    const time = may - seconds * 1000;
    expect(calculateTimeDifference(time, 'en', may).join('')).toBe(english);
    expect(calculateTimeDifference(time, 'fa', may).join('')).toBe(persian);
  });
});

test('dates are Jalali in Persian and Gregorian in English', () => {
  // Noon on the local clock, since both calendars are written in local time; the day is then the
  // same in whatever zone the test runs.
  const noon = new Date(2024, 4, 1, 12).getTime();
  expect(_calculateTime(noon, 'fa')).toBe('12 اردیبهشت 1403');
  expect(_calculateTime(noon, 'en')).toBe('May 1, 2024');
});
