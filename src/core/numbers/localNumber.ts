import { keepOrder } from '../language/keepOrder';
import type { Language } from '../language/language';
import { readDecimal } from './decimal';
import { writeDigits } from './digitText';
import { toPlainDecimal } from './eNotation';
import { reducePrecision } from './reducePrecision';

const marks = {
  fa: { group: '٬', point: '٫', minus: '\u200E−' },
  en: { group: ',', point: '.', minus: '-' },
};

/** A count or share as the language writes it: "1,234", "۱٬۲۳۴". Rows of lists have no time for `Intl`. */
export const formatLocalNumber = (
  value: number,
  language: Language,
  maximumFractionDigits = 0,
  minimumFractionDigits = 0,
) => {
  const { group, point, minus } = marks[language];
  // `toFixed` rounds the binary number: 3.55 is a little less there
  const decimal = readDecimal(toPlainDecimal(value));
  if (!decimal) return '—';
  const { sign, number } = reducePrecision(decimal, {
    kept: maximumFractionDigits,
    limit: maximumFractionDigits,
    rounds: true,
    isCompact: false,
    fixedZeros: 0,
  });
  const [whole = '', fraction = ''] = number.split('.');
  const shown = fraction.replace(/0+$/, '').padEnd(minimumFractionDigits, '0');
  return (sign && minus) + writeDigits(whole.replaceAll(',', group) + (shown && point + shown), language);
};

/** The marks keep the sign at its number's right, also within a Persian line. */
const addPercent = (number: string, language: Language) => (language === 'fa' ? keepOrder(`${number}%`) : `${number}%`);

/** "0.25%" */
export const formatLocalPercent = (value: number, language: Language) =>
  addPercent(formatLocalNumber(value, language, 2), language);

/** "0.075%": a small fee is not none. */
export const formatLocalFee = (value: number, language: Language, minimumFractionDigits = 0) =>
  addPercent(formatLocalNumber(value, language, 3, minimumFractionDigits), language);
