/*
 * Covers the caches and the layering of options in formatters.ts. Real formatting is counted by a
 * spy on the `NumberFormatter` prototype, which the cached functions reach only when they have no
 * remembered text.
 */
import { createFormatters, defaultFormatters, getNumberFormatter } from './formatters';
import { NumberFormatter } from './numberFormatter';
import { roundChange } from './roundChange';

const countFormatting = () => jest.spyOn(NumberFormatter.prototype, 'toPlainString');

// Without this a spy and its count would carry over into the next test.
afterEach(() => jest.restoreAllMocks());

test('equal options share one formatter until newer ones push it out', () => {
  const options = { language: 'fa', template: 'usd', prefix: '~' } as const;
  const formatter = getNumberFormatter(options);
  expect(getNumberFormatter({ prefix: '~', template: 'usd', language: 'fa' })).toBe(formatter);
  // 64 new keys fill the whole cache, so the entry made before them is gone.
  for (let index = 0; index < 64; index++) getNumberFormatter({ prefix: String(index) });
  expect(getNumberFormatter(options)).not.toBe(formatter);
  // A formatter that was pushed out still works for whoever holds it.
  expect(formatter.toPlainString(5)).toBe('~۵ دلار');
});

test('repeated values are formatted once', () => {
  const { toPlainString } = getNumberFormatter({ postfix: ' repeated' });
  const formatting = countFormatting();
  for (const value of [1, 2, 1, 2, 2, '3', '3']) expect(toPlainString(value)).toBe(`${value} repeated`);
  // One call each for 1, 2 and "3"; the rest are repeats.
  expect(formatting).toHaveBeenCalledTimes(3);
});

test('values that never repeat are not remembered, the last one is', () => {
  const { toPlainString } = getNumberFormatter({ postfix: ' streamed' });
  // The 32nd miss in a row empties the memory and stops it, so after 40 values only the last text
  // is left.
  for (let value = 1; value <= 40; value++) toPlainString(value);
  const formatting = countFormatting();
  toPlainString(40);
  expect(formatting).toHaveBeenCalledTimes(0);
  toPlainString(39);
  expect(formatting).toHaveBeenCalledTimes(1);
});

test('overrides win over presets and options over both', () => {
  const persian = createFormatters({ language: 'fa' });
  expect(persian.format(5, 'percent')).toBe('۵.۰۰٪');
  // Without a kind the amount is in Toman.
  expect(persian.format(1234.5)).toBe('۱,۲۳۴.۵ ت');
  expect(persian.format(1234.5, 'usd', { language: 'en', precision: 'medium' })).toBe('$1.23K');
  // `custom` takes the overrides but no preset, so no unit appears.
  expect(persian.custom({ postfix: '!' }).toPlainString(5)).toBe('۵!');
  expect(defaultFormatters.format(undefined)).toBe('');
});

test.each([0, 0.004, -0.007, 0.0099, -0.00999, -0.01, 0.01, -0.014, -1])(
  'a change of %d has a direction exactly when its digits show one',
  (change) => {
    // The preset writes English digits, so any of 1 to 9 means the text shows a change.
    const hasDigits = /[1-9]/.test(defaultFormatters.format(change, 'percent'));
    expect(roundChange(change) !== 0).toBe(hasDigits);
  },
);
