import { readTime } from '@/core/dates/dates';
import type { Language } from '@/core/language/language';
import { getLocalDay, parseDateInput, writeDateInput } from '@/ui/inputs/parseDateInput';

/** The day of a stored trade as the date fields take it; empty when the record names none. */
export const getTradeDay = (time: string, language: Language) => {
  const milliseconds = readTime(time);
  return Number.isNaN(milliseconds) ? '' : writeDateInput(getLocalDay(milliseconds), language);
};

/** The first and the last second of a day on this phone, in milliseconds. */
export const getDayRange = (day: string, language: Language) => {
  const date = parseDateInput(day, language);
  if (!date) return undefined;
  const getStart = (dayOfMonth: number) => new Date(date.year, date.month - 1, dayOfMonth).getTime();
  return { from: getStart(date.day), to: getStart(date.day + 1) - 1000 };
};

/** The time to record for a trade of that day: nobody is asked for the hour, so it is the present one. */
export const getTradeTime = (day: string, language: Language) => {
  const date = parseDateInput(day, language);
  if (!date) return undefined;
  const time = new Date();
  time.setFullYear(date.year, date.month - 1, date.day);
  return time.toISOString();
};
