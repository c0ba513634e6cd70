import { formatDistance } from 'date-fns-jalali/formatDistance';
import { enUS } from 'date-fns-jalali/locale/en-US';
import { faIR } from 'date-fns-jalali/locale/fa-IR';

import { readTime } from '@/core/dates/dates';
import { writeDigits } from '@/core/numbers/digitText';

/** How long before `now` it was, in words; empty when the text names no time. */
export const describeAge = (createdAt: string | undefined, now: number, language: string) => {
  const time = readTime(createdAt);
  if (Number.isNaN(time)) return '';
  // the clocks of servers and phones differ a little
  const past = Math.min(time, now);
  const age = formatDistance(past, now, { addSuffix: true, locale: language === 'fa' ? faIR : enUS });
  return writeDigits(age, language);
};
