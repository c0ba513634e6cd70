import { type Decimal, countOpeningZeros } from './decimal';
import { groupDigits } from './digitText';
import type { PrecisionRule } from './precisionRules';

const [FIVE, NINE] = [53, 57];
const MOST_DIVISIONS = 6;
const subscripts = '₀₁₂₃₄₅₆₇₈₉';

/** Every quotient is rounded to hundredths before the next division: 1234567 → 1234.57 → 1.23 */
const divideByThousands = (whole: string) => {
  // such numbers are written with an exponent, so the point is moved instead
  if (whole.length > 21) {
    const point = whole.length - 3 * MOST_DIVISIONS;
    return { whole: whole.slice(0, point), fraction: whole.slice(point, point + 2), thousands: MOST_DIVISIONS };
  }
  let quotient = whole;
  let thousands = 0;
  do {
    quotient = (Number(quotient) / 1000).toFixed(2);
    thousands++;
  } while (Number(quotient) > 999 && thousands < MOST_DIVISIONS);
  return { whole: quotient.slice(0, -3), fraction: quotient.slice(-2), thousands };
};

const addOne = (digits: string) => {
  let end = digits.length;
  while (digits.charCodeAt(end - 1) === NINE) end--;
  const zeros = '0'.repeat(digits.length - end);
  return end === 0 ? `1${zeros}` : `${digits.slice(0, end - 1)}${Number(digits[end - 1]) + 1}${zeros}`;
};

/** "000001234" → "0₅1234" */
const countZeros = (fraction: string, zeros: number) =>
  `0${String(zeros).replace(/\d/g, (digit) => subscripts.charAt(Number(digit)))}${fraction.slice(zeros)}`;

/** Gives the grouped number and how often it was divided by a thousand. */
export const reducePrecision = (decimal: Decimal, { kept, limit, rounds, isCompact, fixedZeros }: PrecisionRule) => {
  let { whole, fraction, zeros } = decimal;
  let thousands = 0;
  let digits = kept;
  if (isCompact && whole.length > 3) {
    ({ whole, fraction, thousands } = divideByThousands(whole));
    zeros = countOpeningZeros(fraction);
  } else if (zeros + kept > limit) {
    digits = Math.max(limit - zeros, 1);
  }

  const end = zeros + digits;
  if (fraction.length > end) {
    const roundsUp = rounds && fraction.charCodeAt(end) >= FIVE;
    fraction = fraction.slice(0, end);
    // without kept digits only the first one of the fraction rounds the whole
    if (roundsUp && (digits > 0 || zeros === 0)) {
      const sum = addOne(whole + fraction);
      whole = sum.slice(0, sum.length - end);
      fraction = sum.slice(sum.length - end);
    }
  }

  const number = groupDigits(whole);
  if (limit === 0 || digits === 0 || fraction === '') {
    return { number: fixedZeros > 0 ? `${number}.${'0'.repeat(fixedZeros)}` : number, thousands };
  }
  const hidesZeros = isCompact && thousands === 0 && zeros > 0 && fraction.length > zeros;
  return { number: `${number}.${hidesZeros ? countZeros(fraction, zeros) : fraction.slice(0, limit)}`, thousands };
};
