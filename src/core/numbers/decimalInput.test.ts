/*
 * Covers a decimal field from keystroke to display: what a typed text means given what the field
 * showed before, which texts are refused, and how the result is grouped.
 */
import { formatDecimalInput, normalizeDecimalInput, parseDecimalInput } from './decimalInput';

// A lone new comma is the point: "12," after "12" gives "12.". In "1,2345" after "1,234" only the
// 5 is new, so the comma is grouping. ",000" added to "70" at once completes a grouped number and
// stays thousands.
test.each([
  ['', '12,5', '12.5'],
  ['12', '12,', '12.'],
  ['1,234', '1,2345', '12345'],
  ['1,234', '1,234,', '1234.'],
  ['۱,۲۳۴', '۱,۲,۳۴', '12.34'],
  ['', '۱۲٫۵', '12.5'],
  ['', '1,234.5', '1234.5'],
  ['', '1,234,567', '1234567'],
  ['', '70,000', '70000'],
  ['70', '70,000', '70000'],
  ['5', '۱٬۲۳۴ ۵', '12345'],
])('after %p the text %p is %p', (previous, text, decimal) => {
  expect(normalizeDecimalInput(text, previous)).toBe(decimal);
});

test.each([
  ['$12.5', '12.5'],
  ['', ''],
  ['.', '.'],
  ['-5', null],
  ['1.2.3', null],
  ['12a', null],
])('takes %p as %p', (text, decimal) => {
  expect(parseDecimalInput(text)).toBe(decimal);
});

test.each([
  ['', 'latin', ''],
  ['.5', 'latin', '0.5'],
  ['000', 'latin', '0'],
  ['0012.50', 'latin', '12.50'],
  ['1234567', 'latin', '1,234,567'],
  ['1234.', 'persian', '۱,۲۳۴.'],
] as const)('shows %p in %s digits as %p', (text, style, shown) => {
  expect(formatDecimalInput(text, style)).toBe(shown);
});
