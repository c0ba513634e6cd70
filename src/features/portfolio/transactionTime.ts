import type { CalendarDate } from '@internationalized/date';

import { readTime } from '@/core/dates/dates';
import { getLocalDay, getToday } from '@/ui/inputs/parseDateInput';

import type { TransactionModel } from './models';

/** The day of a stored trade on this phone; undefined when the record names none. */
export const getTradeDay = (time: string) => {
  const milliseconds = readTime(time);
  return Number.isNaN(milliseconds) ? undefined : getLocalDay(milliseconds);
};

/** The first and the last second of a day on this phone, in milliseconds. */
export const getDayRange = ({ year, month, day }: CalendarDate) => {
  const getStart = (dayOfMonth: number) => new Date(year, month - 1, dayOfMonth).getTime();
  return { from: getStart(day), to: getStart(day + 1) - 1000 };
};

/**
 * The time to record for a trade of that day. Nobody is asked for the hour: today it is the present one, else one that
 * lies on the same date from Hawaii to New Zealand.
 */
export const getTradeTime = (day: CalendarDate) => {
  const now = new Date().toISOString();
  return day.compare(getToday()) === 0 ? now : `${day.toString()}T10:${now.slice('2025-03-21T10:'.length)}`;
};

/** By which a trade is known: servers may leave out the milliseconds. */
export const getSecond = (time: string) => Math.floor(readTime(time) / 1000);

type Trade = Pick<TransactionModel, 'type' | 'time'>;

/**
 * The place of a trade among the others of its asset, as near to its time as can be: within a day purchases come before
 * sales, and no two trades have the same second.
 */
export const findFreeTime = ({ type, time }: Trade, others: readonly Trade[]) => {
  const isSale = type === 'sell';
  const step = isSale ? 1 : -1;
  const day = getTradeDay(time);
  const limits = others
    .filter((other) => other.type !== type && day && getTradeDay(other.time)?.compare(day) === 0)
    .map((other) => getSecond(other.time) + step);
  const taken = new Set(others.map((other) => getSecond(other.time)));
  let second = (isSale ? Math.max : Math.min)(getSecond(time), ...limits);
  while (taken.has(second)) second += step;
  return new Date(second * 1000).toISOString();
};
