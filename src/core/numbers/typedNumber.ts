import { groupDigits, toLatinDigits, toPersianDigits } from './digitText';
import { convertENotationToRegularNumber, isENotation } from './eNotation';
import type { NumberLanguage } from './units';

type Options = { language: NumberLanguage; thousandSeparator: string; decimalSeparator: string };

const readTypedText = (typed: string) => {
  const text = toLatinDigits(typed);
  const number = text.replace('٫', '.');
  return isENotation(number) ? convertENotationToRegularNumber(Number(number), number) : text;
};

/** Groups an amount while it is typed and changes nothing else. */
export const formatTypedNumber = (typed: string, options: Options) => {
  const thousandSeparator = options.thousandSeparator || ',';
  const decimalSeparator = options.decimalSeparator || '.';
  const text = readTypedText(typed);
  const isNegative = text.startsWith('-');
  const amount = isNegative ? text.slice(1) : text;
  if (!amount) return { value: '', prefix: '', postfix: '', sign: '', wholeNumber: '' };

  const point = [decimalSeparator, '٫', '.'].find((separator) => amount.includes(separator));
  const [whole = '', fraction] = point ? amount.split(point) : [amount];
  const digits = whole.replaceAll(thousandSeparator, '').replace(/^0+(?=.)/, '') || '0';
  const grouped = groupDigits(digits, thousandSeparator);
  const latin = fraction === undefined ? grouped : grouped + decimalSeparator + fraction;
  const wholeNumber = options.language === 'fa' ? toPersianDigits(latin) : latin;
  const sign = isNegative && latin !== '0' ? '-' : '';
  return { value: sign + wholeNumber, prefix: '', postfix: '', sign, wholeNumber };
};
