import { countOpeningZeros, type Decimal, MOST_ZEROS } from './decimal';
import { groupDigits } from './digitText';
import type { PrecisionRule } from './precisionRules';

const [ZERO, FIVE, NINE] = [48, 53, 57];
const MOST_DIVISIONS = 6;
const { abs, round } = Math;

export type ReducedNumber = {
  sign: string;
  /** "1,234.5" */
  number: string;
  /** how often it was divided by a thousand */
  thousands: number;
};

/** Near a tie only the slower way is exact. */
const roundToHundredths = (value: number) => {
  const hundredths = value * 100;
  const nearest = round(hundredths);
  return abs(hundredths - nearest) < 0.499 ? nearest / 100 : Number(value.toFixed(2));
};

/** Every quotient is rounded to hundredths before the next division: 1234567 → 1234.57 → 1.23 */
const divideByThousands = (whole: string) => {
  // such numbers are written with an exponent, so the point is moved instead
  if (whole.length > 21) {
    const point = whole.length - 3 * MOST_DIVISIONS;
    return { whole: whole.slice(0, point), fraction: whole.slice(point, point + 2), thousands: MOST_DIVISIONS };
  }
  let quotient = Number(whole);
  let thousands = 0;
  do {
    quotient = roundToHundredths(quotient / 1000);
    thousands++;
  } while (quotient > 999 && thousands < MOST_DIVISIONS);
  const hundredths = `${round(quotient * 100)}`;
  return { whole: hundredths.slice(0, -2), fraction: hundredths.slice(-2), thousands };
};

const addOne = (digits: string) => {
  let end = digits.length;
  while (digits.charCodeAt(end - 1) === NINE) end--;
  const zeros = '0'.repeat(digits.length - end);
  if (end === 0) return `1${zeros}`;
  return digits.slice(0, end - 1) + '123456789'.charAt(digits.charCodeAt(end - 1) - ZERO) + zeros;
};

/** five zeros → "0₅" */
const countedZeros = Array.from(
  { length: MOST_ZEROS + 1 },
  (_, zeros) => `0${String(zeros).replace(/\d/g, (digit) => '₀₁₂₃₄₅₆₇₈₉'.charAt(Number(digit)))}`,
);

export const reducePrecision = (
  decimal: Decimal,
  { kept, limit, rounds, isCompact, fixedZeros }: PrecisionRule,
): ReducedNumber => {
  let { whole, fraction, zeros } = decimal;
  let thousands = 0;
  if (isCompact && whole.length > 3) {
    ({ whole, fraction, thousands } = divideByThousands(whole));
    zeros = countOpeningZeros(fraction);
  }

  const end = Math.min(zeros + kept, limit);
  if (fraction.length > end) {
    const roundsUp = rounds && fraction.charCodeAt(end) >= FIVE;
    fraction = fraction.slice(0, end);
    // without kept digits only the first one of the fraction rounds the whole
    if (roundsUp && (kept > 0 || zeros === 0)) {
      const sum = addOne(whole + fraction);
      whole = sum.slice(0, sum.length - end);
      fraction = sum.slice(sum.length - end);
    }
  }

  const shown = kept === 0 ? whole : whole + fraction;
  // what reads 0 is neither above nor below it
  const sign = decimal.isNegative && /[1-9]/.test(shown) ? '-' : '';
  const number = groupDigits(whole);
  if (kept === 0 || fraction === '') {
    return { sign, number: fixedZeros > 0 ? `${number}.${'0'.repeat(fixedZeros)}` : number, thousands };
  }
  const hidesZeros = isCompact && thousands === 0 && zeros > 0 && fraction.length > zeros;
  const written = hidesZeros ? countedZeros[zeros] + fraction.slice(zeros) : fraction;
  return { sign, number: `${number}.${written}`, thousands };
};
