import { format } from 'date-fns-jalali/format';
import { faIR } from 'date-fns-jalali/locale/fa-IR';

import { toPersianDigits, twoDigits } from '@/core/numbers/digitText';

const MOST_DATES = 4000;
const months = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

type ChartDateLabels = { faDate: string; enDate: string; faClock: string; enClock: string };

type Dates = Pick<ChartDateLabels, 'faDate' | 'enDate'>;
type Clock = Pick<ChartDateLabels, 'faClock' | 'enClock'>;

const dates = new Map<number, Dates>();
const clocks = new Map<number, Clock>();

const getDates = (time: Date): Dates => {
  const [year, month, day] = [time.getFullYear(), time.getMonth(), time.getDate()];
  const key = (year * 12 + month) * 32 + day;
  const known = dates.get(key);
  if (known) return known;
  const made = {
    faDate: toPersianDigits(format(time, 'd MMMM yyyy', { locale: faIR })),
    enDate: `${year} ${months[month]} ${day}`,
  };
  if (dates.size >= MOST_DATES) dates.clear();
  dates.set(key, made);
  return made;
};

const getClock = (time: Date): Clock => {
  const [hours, minutes] = [time.getHours(), time.getMinutes()];
  const key = hours * 60 + minutes;
  const known = clocks.get(key);
  if (known) return known;
  const enClock = `${twoDigits(hours)} : ${twoDigits(minutes)}`;
  const made = { enClock, faClock: toPersianDigits(enClock) };
  clocks.set(key, made);
  return made;
};

/** The day and the minute of an instant, in the phone's time zone, as charts write them. */
export const getChartDateLabels = (timestamp: number): ChartDateLabels => {
  const time = new Date(timestamp);
  return { ...getDates(time), ...getClock(time) };
};
