import type { Language } from '../language/language';

const locales = { fa: 'fa-IR', en: 'en-US' };
const formats = new Map<string, Intl.NumberFormat>();

/** A count or share as the language writes it: "1,234", "۱٬۲۳۴". */
export const formatLocalNumber = (
  value: number,
  language: Language,
  maximumFractionDigits = 0,
  minimumFractionDigits = 0,
) => {
  const key = `${language}${minimumFractionDigits}-${maximumFractionDigits}`;
  const digits = { minimumFractionDigits, maximumFractionDigits };
  const format = formats.get(key) ?? new Intl.NumberFormat(locales[language], digits);
  formats.set(key, format);
  return format.format(value);
};

/** "0.25%"; the marks keep the sign at its number's right, also within a Persian line. */
export const formatLocalPercent = (value: number, language: Language, minimumFractionDigits = 0) => {
  const percent = `${formatLocalNumber(value, language, 2, minimumFractionDigits)}%`;
  return language === 'fa' ? `\u2066${percent}\u2069` : percent;
};
