import type { Language } from '../language/language';

const locales = { fa: 'fa-IR', en: 'en-US' };
const formats = new Map<string, Intl.NumberFormat>();

/** A count or share as the language writes it: "1,234", "۱٬۲۳۴". */
export const formatLocalNumber = (value: number, language: Language, maximumFractionDigits = 0) => {
  const key = `${language}${maximumFractionDigits}`;
  const format = formats.get(key) ?? new Intl.NumberFormat(locales[language], { maximumFractionDigits });
  formats.set(key, format);
  return format.format(value);
};
