/*
 * Plays the part of a text field for `editAmount`: `edit` builds the state before an edit from a
 * typed value, passes the new text in and returns what the field would hold, or undefined where
 * the edit is refused. `typeKeys` feeds the same text through one key at a time, so pasting and
 * typing can be compared. The tables then go through deletions, misplaced signs, units, length
 * limits and the shown text.
 */
import { type AmountRules, editAmount, getPlainAmount, showAmount } from './editAmount';

/**
 * A signed amount is shown without a language, so it gets no group commas; the others are grouped
 * in English.
 */
const show = (typed: string, { isSigned, isCommaPoint }: AmountRules) =>
  showAmount(typed, isSigned ? undefined : 'en', isCommaPoint);

const edit = (typed: string, text: string, rules: AmountRules = {}) => {
  // Text, plain and typed describe one and the same amount here, read with the same keypad rule.
  const former = { text: show(typed, rules), plain: getPlainAmount(typed, rules.isCommaPoint), typed };
  return editAmount(text, [former], rules).typed;
};

/** Key by key, each behind what the field shows by then. */
const typeKeys = (text: string, rules: AmountRules) =>
  Array.from(text).reduce((typed, key) => edit(typed, show(typed, rules) + key, rules) ?? typed, '');

/**
 * Rows without a unit count as dollars, which does no harm because a bare amount fits either unit.
 */
const unitOf = (text: string) => (text.includes('تومان') ? ('toman' as const) : ('usd' as const));

// The whole table runs for both keypads. Only rows with a third column differ: "48,500" is 48500
// when pasted, but typed key by key on a comma keypad it stays 48.500.
describe.each([false, true])('where the keypad has a comma for the point: %s', (isCommaPoint) => {
  test.each([
    ['1,234.5', '1234.5'],
    ['2,350.10', '2350.10'],
    ['1.234,5', '1234.5'],
    ['99,500,000', '99500000'],
    ['1.500.000', '1500000'],
    ['۹۹٬۵۰۰٬۰۰۰', '99500000'],
    ['48 500 000', '48500000'],
    ['12,5', '12.5'],
    ['۱۲٫۵', '12.5'],
    ['0,500', '0.500'],
    ['1.5', '1.5'],
    ['1.500', '1.500'],
    ['1,2345', '1.2345'],
    ['1234567.89', '1234567.89'],
    ['0,00001234', '0.00001234'],
    ['48,500', '48500', '48.500'],
    ['$67,420', '67420', '67.420'],
    ['\u200e48,500\u200f', '48500', '48.500'],
    ['48,500,000 تومان', '48500000'],
    ['−5', '-5'],
    ['−0,5', '-0.5'],
    ['−1,234.5', '-1234.5'],
  ])('%s is %s, typed or pasted', (text, pasted, typed = pasted) => {
    const rules = { isCommaPoint, isSigned: text.startsWith('−'), unit: unitOf(text) };
    // A refused paste becomes an empty text here and fails the comparison.
    expect(getPlainAmount(edit('', text, rules) ?? '', isCommaPoint)).toBe(pasted);
    expect(getPlainAmount(typeKeys(text, rules), isCommaPoint)).toBe(isCommaPoint ? typed : pasted);
  });
});

// "−5" is in this list only because the rules lack `isSigned`; the table above takes the same text
// with it.
test.each([
  '485,000,000 ریال',
  '48.5 میلیون',
  '48.5M',
  '2.5 BTC',
  '€48,500',
  '48,500 49,000',
  '1.2.3',
  '12,34,5',
  '−5',
  '1e3',
  'قیمت',
])('%s is refused', (text) => {
  expect(edit('', text, { unit: 'usd' })).toBeUndefined();
});

test.each([
  ['۱۲/۵', '12.5'],
  ['۱۲/', '12.'],
  ['١٢/٥', '12.5'],
  ['1/2', undefined],
  ['۱۴۰۳/۰۲/۱۲', undefined],
])('Persian digits may have "/" for their point: %s is %s', (text, amount) => {
  expect(edit('', text)).toBe(amount);
});

test('only its own unit stands beside an amount', () => {
  expect(edit('', '$67,420', { unit: 'toman' })).toBeUndefined();
  expect(edit('', '48,500 تومان', { unit: 'usd' })).toBeUndefined();
  expect(edit('', '٪۲٫۵', { unit: 'percent' })).toBe('2.5');
});

// The columns are the amount before, the text after the edit and the plain result. For 48500000
// the field shows "48,500,000"; in "48,00,000" only the "5" is gone between "48," and "00,000", so
// 48 and 00000 join to 4800000, and the leftover commas are not read as signs.
test.each([
  ['two digits deleted in the middle', '48500000', '48,00,000', '4800000'],
  ['three of them at once', '48500000', '4,00,000', '400000'],
  ['one of an amount with its own commas', '48,500,000', '48,00,000', '4800000'],
  ['the last one of such an amount', '48,500,000', '48,500,00', '4850000'],
  ['the last one behind its only comma', '48,500', '48,50', '4850'],
  ['the zeros of an amount with its own points', '1.500.000', '1,500', '1500'],
  ['one more digit than its groups have', '48,500,000', '48,500,0000', '485000000'],
  ['a digit behind the app’s comma', '1234', '1,2345', '12345'],
  ['a point typed as a comma behind one digit', '1', '1,', '1.'],
  ['a point typed as a comma', '1234', '1,234,', '1234.'],
  ['a point typed as a comma in the middle', '1234', '1,2,34', '12.34'],
  ['a digit in an own fraction', '12,5', '12.35', '12.35'],
  ['a digit that makes it three decimals', '48,25', '48.225', '48.225'],
  ['a digit before the point', '1234.5', '1,34.5', '134.5'],
  ['zeros pasted behind a number', '70', '70,000', '70000'],
  ['an amount pasted before a digit', '5', '۱٬۲۳۴ ۵', '12345'],
  ['digits pasted behind a grouped number', '1234', '1,234567', '1234567'],
  ['a like amount pasted over it', '48500', '48,500,000', '48500000'],
  ['another way to write it pasted over it', '48500', '48.500.000', '48500000'],
  ['a second point', '1.5', '1.5.', undefined],
  ['a second point before three decimals', '820.6711', '820.671.1', undefined],
  ['a second point taken back', '3.294.', '3,294', '3.294'],
  ['a letter', '12', '12x', undefined],
])('%s', (_name, typed, text, amount) => {
  // A refusal passes through as undefined and is not read as an amount.
  const edited = edit(typed, text);
  expect(edited && getPlainAmount(edited)).toBe(amount);
});

test('quick fingers are ahead of the commas that the field sets', () => {
  // Both texts stand for 12345. "1,23456" differs from "1,2345" by one character and from "12,345"
  // by eleven, so the nearer one is taken and the edit is a single "6" at the end.
  const formers = ['12,345', '1,2345'].map((text) => ({ text, plain: '12345', typed: '12345' }));
  expect(editAmount('1,23456', formers, {}).typed).toBe('123456');
});

// The limit counts the plain amount with its point, without commas, and refuses only growth: the
// second row is over fifteen characters before and after, but gets shorter and is taken.
test.each([
  ['123456789012.34', '123,456,789,012.345', undefined],
  ['0.00000000123456789', '0.0000000012345678', '0.0000000012345678'],
  ['', '1234567890123456', undefined],
])('a field with room for 15 characters takes after "%s" what is typed as %s: %s', (typed, text, amount) => {
  expect(edit(typed, text, { maxLength: 15 })).toBe(amount);
});

// Amounts with the user's own signs skip the formatter, so "1.500.0" keeps its places and only has
// its signs rewritten.
test.each([
  ['12,', 'en', '12.'],
  ['12,5', 'en', '12.5'],
  ['48,500', 'fa', '۴۸,۵۰۰'],
  ['1.500.0', 'en', '1,500,0'],
  ['1234567.50', 'en', '1,234,567.50'],
  ['1234567', undefined, '1234567'],
] as const)('shows %s in "%s" as %s', (typed, language, shown) => {
  expect(showAmount(typed, language)).toBe(shown);
});
