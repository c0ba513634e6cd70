import { keepOrder } from '../language/keepOrder';
import type { Language } from '../language/language';
import { groupDigits, writeDigits } from './digitText';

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
  const rounded = value.toFixed(maximumFractionDigits);
  const [whole = '', fraction = ''] = rounded.replace('-', '').split('.');
  let end = fraction.length;
  while (end > minimumFractionDigits && fraction[end - 1] === '0') end--;
  const decimals = end ? point + fraction.slice(0, end) : '';
  return (Number(rounded) < 0 ? minus : '') + writeDigits(groupDigits(whole, group) + decimals, language);
};

/** The marks keep the sign at its number's right, also within a Persian line. */
const addPercent = (number: string, language: Language) => (language === 'fa' ? keepOrder(`${number}%`) : `${number}%`);

/** "0.25%" */
export const formatLocalPercent = (value: number, language: Language) =>
  addPercent(formatLocalNumber(value, language, 2), language);

/** "0.075%": a small fee is not none. */
export const formatLocalFee = (value: number, language: Language, minimumFractionDigits = 0) =>
  addPercent(formatLocalNumber(value, language, 3, minimumFractionDigits), language);
