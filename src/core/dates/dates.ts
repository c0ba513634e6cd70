import { format } from 'date-fns-jalali/format';
import { faIR } from 'date-fns-jalali/locale/fa-IR';

import { agree } from '@/core/language/agree';
import { toPersianDigits, twoDigits, writeDigits } from '@/core/numbers/digitText';

const written =
  /^(\d{4})-(\d{1,2})-(\d{1,2})(?:(T| +)(\d{1,2}):(\d{1,2})(?::(\d{1,2})(\.\d+)?)?)? *(Z|[+-]\d\d:?(?:\d\d)?)?$/i;

/** Seconds until 5138 and milliseconds since 1973 never meet. */
const FIRST_MILLISECONDS = 1e11;

const readZone = (zone: string) =>
  zone.length > 1 ? `${zone.slice(0, 3)}:${zone.slice(3).replace(':', '') || '00'}` : zone;

/**
 * The one reader of times, in milliseconds: takes seconds, milliseconds, ISO text and "2024-05-01 10:00:00" (UTC).
 * What names no time gives NaN.
 */
export const readTime = (value: unknown): number => {
  // a date holds no time beyond the year 275760, and gives NaN for it
  if (typeof value === 'number') return new Date(Math.abs(value) < FIRST_MILLISECONDS ? value * 1000 : value).getTime();
  if (typeof value !== 'string') return NaN;
  const text = value.trim();
  if (/^\d+(\.\d+)?$/.test(text)) return readTime(Number(text));
  const parts = written.exec(text);
  if (!parts) return NaN;
  const [, year, month, day, joint, hours, minutes, seconds, fraction = '', zone] = parts;
  const localZone = joint?.toUpperCase() === 'T' ? '' : 'Z';
  const milliseconds = fraction.slice(1, 4).padEnd(3, '0');
  return Date.parse(
    `${year}-${twoDigits(month)}-${twoDigits(day)}T${twoDigits(hours)}:${twoDigits(minutes)}:${twoDigits(seconds)}.${milliseconds}${zone ? readZone(zone) : localZone}`,
  );
};

const countUnits = (seconds: number): [count: number, english: string, persian: string] | undefined => {
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  if (minutes < 1) return undefined;
  if (minutes < 60) return [minutes, 'minutes', ' دقیقه قبل '];
  if (hours < 24) return [hours, 'hours', ' ساعت قبل '];
  if (days < 7) return [days, 'days', ' روز قبل '];
  if (days < 30) return [Math.floor(days / 7), 'weeks', ' هفته قبل '];
  if (days < 360) return [Math.floor(days / 30), 'months', ' ماه قبل '];
  return [Math.max(1, Math.floor(days / 365)), 'years', ' سال قبل '];
};

/** How long ago it was, as the texts to show side by side. While something is drawn, `now` comes from `useNow`. */
export const calculateTimeDifference = (time: unknown, language: string, now: number) => {
  const seconds = Math.floor((now - readTime(time)) / 1000);
  if (Number.isNaN(seconds)) return [''];
  const age = countUnits(seconds);
  if (!age) return [language === 'fa' ? 'لحظاتی قبل' : 'moments ago'];
  const [count, english, persian] = age;
  return [writeDigits(count, language), language === 'fa' ? persian : ` ${agree(count, english)} ago `];
};

/** How long ago it was, as one text: "1 minute ago", "۴ ساعت قبل"; empty for what names no time. */
export const getAge = (time: unknown, language: string, now: number) =>
  calculateTimeDifference(time, language, now).join('').trim();

/** A date such as "12 اردیبهشت 1403" or "May 1, 2024"; the digits are Latin in both languages. */
export const _calculateTime = (date: unknown, language: string) => {
  const time = date instanceof Date ? date.getTime() : readTime(date);
  if (Number.isNaN(time)) return '';
  return language === 'fa'
    ? format(time, 'd MMMM yyyy', { locale: faIR })
    : new Date(time).toLocaleDateString('en-US', { dateStyle: 'medium' });
};

/** "1403/02/12" or "2024/05/01", on this phone's clock; empty for what names no time. */
export const formatDate = (value: unknown, language: string) => {
  const time = readTime(value);
  if (Number.isNaN(time)) return '';
  if (language === 'fa') return toPersianDigits(format(time, 'yyyy/MM/dd'));
  const date = new Date(time);
  return [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('/');
};

/** The time before the date: "10:30 - 2024/05/01". */
export const formatDateTime = (value: unknown, language: string) => {
  const day = formatDate(value, language);
  if (!day) return '';
  const date = new Date(readTime(value));
  const clock = `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
  return `${language === 'fa' ? toPersianDigits(clock) : clock} - ${day}`;
};

/** Day and hour without the year: "۱۲ اردیبهشت، ۰۹:۳۰" or "May 1, 09:30"; empty for what names no time. */
export const formatRecentTime = (value: unknown, language: string) => {
  const time = readTime(value);
  if (Number.isNaN(time)) return '';
  if (language === 'fa') return toPersianDigits(format(time, 'd MMMM، HH:mm', { locale: faIR }));
  const date = new Date(time);
  const day = date.toLocaleDateString('en-US', { month: 'short', day: 'numeric' });
  return `${day}, ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
};

/** Day and hour in Persian, such as "۱۲ اردیبهشت ۱۴۰۳ | ۰۹:۳۰". */
export const formatPersianTime = (time: number) =>
  toPersianDigits(format(time, 'dd MMMM yyyy | HH:mm', { locale: faIR }));
