import type { CalendarDate } from '@internationalized/date';

import type { Language } from '@/core/language/language';

import { parseDateInput, writeDateInput } from './parseDateInput';

/** What stands in the three fields; a field that nobody has touched has no text. */
type DateTexts = { year?: string; month?: string; day?: string };
type DateError = 'invalid_date' | 'date_cannot_be_future' | 'other_calendar';

type Check = {
  /** The day that the fields name. */
  date?: string;
  errors: Partial<Record<keyof DateTexts, DateError>>;
};

const isNumber = (text: string, least: number, most: number) =>
  /^\d+$/.test(text) && Number(text) >= least && Number(text) <= most;

const rules = {
  year: (text: string) => text.length === 4 && isNumber(text, 1, 9999),
  month: (text: string) => isNumber(text, 1, 12),
  day: (text: string) => isNumber(text, 1, 31),
};

/** Persian years lie before it and Gregorian ones after it, for as long as there have been trades to record. */
const BETWEEN_CALENDARS = 1700;

const isOfOtherCalendar = (year: string, language: Language) =>
  Number(year) > BETWEEN_CALENDARS === (language === 'fa');

const allFields = (error: DateError) => ({ year: error, month: error, day: error });

const join = ({ year, month, day }: DateTexts) => `${year}/${month}/${day}`;

export const readDateTexts = (date?: string): DateTexts => {
  const [year, month, day] = date ? date.split('/') : [];
  return { year, month, day };
};

/** The same day in the calendar of another language; what names no day stays as it was typed. */
export const translateDateTexts = (texts: DateTexts, from: Language, to: Language) => {
  const date = parseDateInput(join(texts), from);
  return date ? readDateTexts(writeDateInput(date, to)) : texts;
};

/** Judges the day that stands in the fields, never one that stood there before. */
export const checkDateTexts = (texts: DateTexts, language: Language, last?: CalendarDate): Check => {
  const errors: Check['errors'] = {};
  for (const field of ['year', 'month', 'day'] as const) {
    const text = texts[field];
    if (text !== undefined && !rules[field](text)) errors[field] = 'invalid_date';
  }
  if (texts.year && !errors.year && isOfOtherCalendar(texts.year, language)) errors.year = 'other_calendar';
  if (!texts.year || !texts.month || !texts.day || Object.keys(errors).length > 0) return { errors };

  const date = join(texts);
  const parsed = parseDateInput(date, language);
  if (!parsed) return { errors: allFields('invalid_date') };
  if (last && parsed.compare(last) > 0) return { errors: allFields('date_cannot_be_future') };
  return { date, errors };
};
