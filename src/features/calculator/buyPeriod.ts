import type { Language } from '@/core/language/language';
import { parseDateInput } from '@/ui/inputs/parseDateInput';

/** Both ends in milliseconds. */
type Range = { from: number; to: number };

export type BuyPeriod = {
  isToday: boolean;
  day: Range;
  /** From that day until today; absent in the month of the first purchase. */
  months?: Range;
};

/** The times to ask prices for; undefined when the text names no day. */
export const getBuyPeriod = (date: string, language: Language, now: Date): BuyPeriod | undefined => {
  const day = parseDateInput(date, language);
  if (!day) return undefined;
  const from = new Date(day.year, day.month - 1, day.day).getTime();
  const endOfDay = new Date(from).setHours(23, 59, 59, 999);
  const endOfToday = new Date(now).setHours(23, 59, 59, 999);
  const monthsAgo = (now.getFullYear() - day.year) * 12 + now.getMonth() + 1 - day.month;
  return {
    isToday: endOfDay === endOfToday,
    day: { from, to: Math.min(endOfDay, now.getTime()) },
    ...(monthsAgo >= 1 && { months: { from, to: endOfToday } }),
  };
};
