/*
 * Pins down the exact texts that `NumberFormatter` writes, by preset, precision, language and kind
 * of input. The preset tables go through the shared `defaultFormatters`, while `write` makes a
 * formatter of its own for each row. Later tests cover records, separators, amounts being typed
 * and marked-up output.
 */
import { defaultFormatters } from './formatters';
import { type NumberFormatOptions, NumberFormatter, type NumberValue } from './numberFormatter';

/**
 * A fresh formatter per call, because the class changes its own state when language, template or
 * output change.
 */
const write = (value: NumberValue, options: NumberFormatOptions) => new NumberFormatter(options).toPlainString(value);

describe('presets', () => {
  // The small digit counts the zeros behind the point: 0.00001234 has four before 1234, so it is
  // 0.0₄1234. Three zeros, as in 0.0001, are still written out. Below 1 the digits are cut
  // (0.123456 gives 0.1234), above it they are rounded (1.23456 gives 1.235).
  test.each([
    [0.00001234, '$0.0₄1234'],
    [0.000099999999, '$0.0₄9999'],
    [0.0001, '$0.0001'],
    [0.123456, '$0.1234'],
    [1, '$1'],
    [1.23456, '$1.235'],
    [9.9996, '$10.000'],
    [99.996, '$100.00'],
    [1234.5678, '$1,234.6'],
    [1234.05, '$1,234.1'],
    [65432.1, '$65,432'],
    [999999.5, '$1,000,000'],
    [-1234.5, '-$1,234.5'],
    [0, '$0'],
    [99_999_999_999, '$99,999,999,999'],
    [250_000_000_000, '$250B'],
    [1.5e-7, '$0.0₆15'],
    [1e-40, '$0.0₂₉1'],
  ])('writes %p dollars as %s', (value, text) => {
    expect(defaultFormatters.usd.toPlainString(value)).toBe(text);
  });

  // A negative value whose digits all round to zero loses its sign: -0.004 is "0.00%".
  test.each([
    [5, '5.00%'],
    [5.5, '5.5%'],
    [-12.345, '-12.3%'],
    [16.08, '16.1%'],
    [16.04, '16.0%'],
    [-5.006, '-5.01%'],
    [0.004, '0.00%'],
    [-0.004, '0.00%'],
    [0.0996, '0.10%'],
    [0.996, '1.00%'],
    [1234, '1.2K%'],
    [123_456, '123K%'],
  ])('writes %p percent as %s', (value, text) => {
    expect(defaultFormatters.percent.toPlainString(value)).toBe(text);
  });
});

describe('medium precision', () => {
  // Rounding can carry into the next unit: 999,999 becomes 1M, not 1,000K. Past the largest unit
  // the number itself grows and is grouped, as in 1,500.00Qt. The last row is text because a
  // number could not hold all its digits.
  test.each([
    [0.0000000123, '0.0₇123'],
    [0.00012345, '0.0001234'],
    [0.0123, '0.012'],
    [0.99, '0.9'],
    [12.999, '12.99'],
    [1005, '1.00K'],
    [1125, '1.13K'],
    [12_349, '12.4K'],
    [12_060, '12.1K'],
    [999_000, '999K'],
    [999_999, '1M'],
    [1_234_567.05, '1.23M'],
    [1.5e21, '1,500.00Qt'],
    ['1234567890123456789012345', '1,234,567.89Qt'],
  ])('writes %p as %s', (value, text) => {
    expect(write(value, { precision: 'medium' })).toBe(text);
  });
});

test('large numbers keep their digits without unit letters', () => {
  // JavaScript writes this value as "1e+21", so the zeros have to be restored before grouping.
  expect(write(1e21, { precision: 'high' })).toBe('1,000,000,000,000,000,000,000');
});

describe('Persian', () => {
  // The language option alone changes digits and unit words; the separators stay "," and ".".
  test.each<[number, NumberFormatOptions, string]>([
    [1_234_567, { template: 'irt' }, '۱,۲۳۴,۵۶۷ ت'],
    [3_200_000_000_000, { template: 'irt' }, '۳.۲۰ همت'],
    [0.00001234, { template: 'irt' }, '۰.۰₄۱۲۳۴ ت'],
    [2_500_000, { template: 'usd', precision: 'medium' }, '۲.۵۰ میلیون دلار'],
    [12, { template: 'usd' }, '۱۲ دلار'],
    [2_500_000, { template: 'irr', precision: 'medium' }, '۲.۵۰ میلیون ریال'],
    [1234, { template: 'percent' }, '۱.۲ هزار درصد'],
    [1.5, { template: 'percent' }, '۱.۵٪'],
    [2500, { template: 'number', precision: 'medium', postfix: ' BTC' }, '۲.۵۰ هزار BTC'],
  ])('writes %p with %p as %s', (value, options, text) => {
    // Options come last, so a row's own precision replaces "auto".
    expect(write(value, { language: 'fa', precision: 'auto', ...options })).toBe(text);
  });

  test('the long unit words come with the record', () => {
    // `wholeNumber` includes the decimals, and `value` is left out of the record.
    expect(new NumberFormatter({ language: 'fa', template: 'irt', precision: 'auto' }).toJson(3.2e12)).toEqual({
      prefix: '',
      postfix: ' همت',
      sign: '',
      wholeNumber: '۳.۲۰',
      fullPostfix: ' هزار میلیارد تومان',
    });
  });

  test('its own separators come with setLanguage', () => {
    // Unlike the language option, the method also replaces the separators.
    expect(new NumberFormatter().setLanguage('fa').toPlainString(1234.5)).toBe('۱٬۲۳۴٫۵');
  });
});

test('separators swap in one pass', () => {
  // Two replacements in turn would give "1,234,5", as the second would also hit the points that
  // the first had just written.
  expect(write(1234.5, { thousandSeparator: '.', decimalSeparator: ',' })).toBe('1.234,5');
});

describe('numbers sent as text', () => {
  // A zero sent as text keeps its decimals, so "0.00" is not shortened to "0". Signs around a
  // number are removed, but a text that still is no single number, such as "1.2.3" or "5-3", gives
  // an empty result.
  test.each([
    ['0.00', '$0.00'],
    ['0.00000000', '$0.00000000'],
    ['-0.0', '$0.0'],
    ['1.2300', '$1.230'],
    ['0012', '$12'],
    ['$1,234.5', '$1,234.5'],
    ['۱٫۵', '$1.5'],
    ['١٢٣', '$123'],
    ['1.5E3', '$1,500'],
    ['.5', ''],
    ['1.2.3', ''],
    ['5-3', ''],
    ['—', ''],
    ['', ''],
    [null, ''],
    [NaN, ''],
    [Infinity, ''],
  ])('reads %p as %p', (value, text) => {
    expect(defaultFormatters.usd.toPlainString(value)).toBe(text);
  });
});

describe('an amount while it is typed', () => {
  // Here the text must follow the fingers: a trailing point and closing zeros stay, "." becomes
  // "0.", and "1.2.3" is read up to its second point where the other templates refuse it.
  test.each<[string, string, NumberFormatOptions]>([
    ['0012', '12', {}],
    ['.', '0.', {}],
    ['12.', '12.', {}],
    ['-', '', {}],
    ['-0', '0', {}],
    ['-0.5', '-0.5', {}],
    ['1234567.50', '1,234,567.50', {}],
    ['1,234.5', '1,234.5', {}],
    ['1.2.3', '1.2', {}],
    ['0.000e5', '0.000', {}],
    ['1.5e-7', '0.00000015', {}],
    ['1234.5', '۱,۲۳۴.۵', { language: 'fa' }],
    ['۰٫۱۲۳۴', '۰.۱۲۳۴', { language: 'fa' }],
    ['1234,5', '1.234,5', { thousandSeparator: '.', decimalSeparator: ',' }],
  ])('shows %p as %p', (typed, text, options) => {
    expect(write(typed, { template: 'liveformat', ...options })).toBe(text);
  });
});

test('html and markdown mark the currency', () => {
  // One instance serves all three outputs; each method switches to its own first, so the order of
  // calls does not matter.
  const dollars = new NumberFormatter({ template: 'usd' });
  expect(dollars.toHtmlString(5)).toBe('<i>$</i>5');
  expect(dollars.toMdString(5)).toBe('i$i5');
  expect(dollars.toPlainString(5)).toBe('$5');
});
