import type { CalendarDate } from '@internationalized/date';
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { parseDateInput } from '@/ui/inputs/parseDateInput';
import { useToday } from '@/ui/inputs/useToday';

import { getTradeDay, getTradeTime } from './transactionTime';

/** The day of a trade. As long as nobody has named one it is today, also when the form is left open over midnight. */
export const useTradeDay = (storedTime = '') => {
  const { language } = useTranlator();
  const today = useToday();
  const storedDay = getTradeDay(storedTime);
  const [firstDay, setFirstDay] = useState(storedDay ?? today);
  // the last day stays while another one is being typed
  const [named, setNamed] = useState<{ day: CalendarDate; isComplete: boolean }>();
  if (!named && !storedDay && firstDay.compare(today) !== 0) setFirstDay(today);

  const day = named?.day ?? firstDay;
  const isStoredDay = storedDay?.compare(day) === 0;
  return {
    day,
    /** With which the fields begin. */
    firstDay,
    /** Only a trade that has been stored for a day to come keeps it. */
    isFutureRefused: !storedDay || storedDay.compare(today) <= 0,
    /** Nobody has stated when that day the trade took place. */
    isHourOpen: !isStoredDay && (storedDay !== undefined || day.compare(today) !== 0),
    /** Without a day when the fields name none. */
    changeDay: (typed = '') => {
      const date = parseDateInput(typed, language);
      // the fields tell of their first day by themselves
      if (named || date?.compare(firstDay) !== 0) setNamed({ day: date ?? day, isComplete: date !== null });
    },
    getTime: () => {
      if (named?.isComplete === false) return undefined;
      return isStoredDay ? storedTime : getTradeTime(day);
    },
  };
};
