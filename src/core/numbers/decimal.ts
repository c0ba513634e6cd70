import { toLatinDigits } from './digitText';

export type Decimal = {
  isNegative: boolean;
  whole: string;
  fraction: string;
  /** zeros that open the fraction */
  zeros: number;
};

const [MINUS, POINT, ZERO, NINE] = [45, 46, 48, 57];
/** A value with more of them after its point is written with these and a 1. */
export const MOST_ZEROS = 29;

export const countOpeningZeros = (digits: string) => {
  let count = 0;
  while (digits.charCodeAt(count) === ZERO) count++;
  return count;
};

/** Takes an optional minus, digits, an optional point and digits, nothing else. Every price passes here. */
export const readDecimal = (text: string): Decimal | undefined => {
  const isNegative = text.charCodeAt(0) === MINUS;
  let start = isNegative ? 1 : 0;
  let point = text.length;
  for (let index = start; index < text.length; index++) {
    const code = text.charCodeAt(index);
    if (code === POINT && point === text.length) point = index;
    else if (code < ZERO || code > NINE) return undefined;
  }
  if (point === start) return undefined;
  while (start < point - 1 && text.charCodeAt(start) === ZERO) start++;

  const whole = text.slice(start, point);
  const fraction = text.slice(point + 1);
  const zeros = countOpeningZeros(fraction);
  if (zeros === fraction.length) return { isNegative: isNegative && whole !== '0', whole, fraction, zeros };
  if (zeros > MOST_ZEROS) return { isNegative, whole, fraction: `${'0'.repeat(MOST_ZEROS)}1`, zeros: MOST_ZEROS };
  return { isNegative, whole, fraction, zeros };
};

/** "$1,234.5" → "1234.5", "۱٫۵" → "1.5" */
export const cleanNumberText = (text: string) =>
  toLatinDigits(text)
    .replaceAll('٫', '.')
    .replace(/[^\d.-]/g, '');

/** The power of ten of the first digit: 3 for 1,000 to 9,999, -1 for 0.1, -Infinity for zero. */
export const getMagnitude = ({ whole, fraction, zeros }: Decimal) => {
  if (whole !== '0') return whole.length - 1;
  return zeros === fraction.length ? -Infinity : -zeros - 1;
};
