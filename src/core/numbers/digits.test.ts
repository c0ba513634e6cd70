/*
 * Checks the conversions of displayed and typed numbers, the price pattern and the countdown
 * parts. The converters differ in what they accept, and the expected values hold those differences
 * fast.
 */
import { convertFarsiToEnglishDigits, convertNumber, fixNumbers, secondsToTime, validatePrice } from './digits';

test('displayed and typed numbers become plain digits', () => {
  expect(convertNumber('$۱۲,٣٤٥.6%')).toBe('12345.6');
  // Only Persian digits are converted here; the Arabic-Indic four stays as it is.
  expect(convertFarsiToEnglishDigits('۱۲,۳٤')).toBe('123٤');
  expect(convertFarsiToEnglishDigits(undefined)).toBe('');
  expect(fixNumbers('۱۲٫٥')).toBe('12.5');
  expect(fixNumbers(12)).toBe(12);
});

test.each([
  ['', true],
  ['12.', true],
  ['.5', true],
  ['1.2.3', false],
  ['1,2', false],
  ['۱۲', false],
])('"%s" as a price: %s', (text, valid) => {
  // The function gives a match or null, and the match of an empty text is still truthy.
  expect(Boolean(validatePrice(text))).toBe(valid);
});

test.each([
  [0, '00:00:00'],
  [65, '00:01:05'],
  [3599.5, '01:00:00'],
  [45_296, '12:34:56'],
])('%s seconds read %s', (seconds, text) => {
  const { h, m, s } = secondsToTime(seconds);
  expect([h, m, s].join(':')).toBe(text);
});
