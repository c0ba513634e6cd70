import { calculateTimeDifference } from '@/core/dates/dates';
import type { Language } from '@/core/language/language';

/** How long ago it was, as one text. The news are Persian, and so are their ages in a list. */
export const getAge = (time: number | undefined, language: Language = 'fa') =>
  calculateTimeDifference(time, language).join('').trim();
