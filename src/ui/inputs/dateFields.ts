import type { Language } from '@/core/language/language';

import { getToday, parseDateInput } from './parseDateInput';

/** What stands in the three fields; a field that nobody has touched has no text. */
type DateTexts = { year?: string; month?: string; day?: string };
type DateError = 'invalid_date' | 'date_cannot_be_future';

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

const allFields = (error: DateError) => ({ year: error, month: error, day: error });

export const readDateTexts = (date?: string): DateTexts => {
  const [year, month, day] = date ? date.split('/') : [];
  return { year, month, day };
};

/** Judges the day that stands in the fields, never one that stood there before. */
export const checkDateTexts = (texts: DateTexts, language: Language, disableFutureDate: boolean): Check => {
  const errors: Check['errors'] = {};
  for (const field of ['year', 'month', 'day'] as const) {
    const text = texts[field];
    if (text !== undefined && !rules[field](text)) errors[field] = 'invalid_date';
  }
  if (!texts.year || !texts.month || !texts.day || Object.keys(errors).length > 0) return { errors };

  const date = `${texts.year}/${texts.month}/${texts.day}`;
  const parsed = parseDateInput(date, language);
  if (!parsed) return { errors: allFields('invalid_date') };
  if (disableFutureDate && parsed.compare(getToday()) > 0) return { errors: allFields('date_cannot_be_future') };
  return { date, errors };
};
