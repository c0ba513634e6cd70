import { formatDistance } from 'date-fns-jalali/formatDistance';
import { enUS } from 'date-fns-jalali/locale/en-US';
import { faIR } from 'date-fns-jalali/locale/fa-IR';

import { readTime } from '@/core/dates/dates';
import { toPersianDigits } from '@/core/numbers/digitText';

/** How long before `now` it was, in words; empty when the text names no time. */
export const describeAge = (createdAt: string | undefined, now: number, language: string) => {
  const time = readTime(createdAt);
  if (Number.isNaN(time)) return '';
  // the clocks of servers and phones differ a little
  const describe = (locale: typeof faIR) => formatDistance(Math.min(time, now), now, { addSuffix: true, locale });
  return language === 'fa' ? toPersianDigits(describe(faIR)) : describe(enUS);
};
