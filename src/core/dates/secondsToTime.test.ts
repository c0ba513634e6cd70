/*
 * Checks the padded parts of a countdown; 3599.5 is rounded to 3600 before the split, which gives
 * a full hour.
 */
import { secondsToTime } from './secondsToTime';

test.each([
  [0, '00:00:00'],
  [65, '00:01:05'],
  [3599.5, '01:00:00'],
  [45_296, '12:34:56'],
])('%s seconds read %s', (seconds, text) => {
  const { h, m, s } = secondsToTime(seconds);
  expect([h, m, s].join(':')).toBe(text);
});
