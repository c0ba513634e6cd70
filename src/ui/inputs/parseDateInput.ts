import { CalendarDate, GregorianCalendar, PersianCalendar, toCalendar } from '@internationalized/date';

import type { Language } from '@/core/language/language';
import { twoDigits } from '@/core/numbers/digitText';

export const gregorian = new GregorianCalendar();
export const persian = new PersianCalendar();

/** The calendar that people of a language count in. */
export const getCalendar = (language: Language) => (language === 'fa' ? persian : gregorian);

/**
 * Reads "1403/2/5" (Persian) or "2024/4/24" (English). The day comes back in the Gregorian calendar, so that its
 * `toString()` is what servers take; a text that names no day gives null.
 */
export const parseDateInput = (text: string, language: Language) => {
  const parts = /^(\d{4})\/(\d{1,2})\/(\d{1,2})$/.exec(text)?.slice(1).map(Number);
  if (!parts) return null;
  const [year = 0, month = 0, day = 0] = parts;
  // the calendar moves 30 February to the last day there is
  const date = new CalendarDate(getCalendar(language), year, month, day);
  const isSame = date.year === year && date.month === month && date.day === day;
  return isSame && date.era !== 'BC' ? toCalendar(date, gregorian) : null;
};

/** The day of a time on this phone. */
export const getLocalDay = (time: number) => {
  const date = new Date(time);
  return new CalendarDate(date.getFullYear(), date.getMonth() + 1, date.getDate());
};

export const getToday = () => getLocalDay(Date.now());

/** The day as a date field takes it: "1403/02/05" or "2024/04/24". */
export const writeDateInput = (date: CalendarDate, language: Language) => {
  const { year, month, day } = toCalendar(date, getCalendar(language));
  return `${String(year).padStart(4, '0')}/${twoDigits(month)}/${twoDigits(day)}`;
};
