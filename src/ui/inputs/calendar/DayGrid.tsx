import { type CalendarDate, getDayOfWeek, isSameDay } from '@internationalized/date';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import type { Language } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';

import { Text } from '../../text/Text';
import { useToday } from '../useToday';
import { CalendarCell } from './CalendarCell';
import { weekdays } from './calendarNames';
import { getCellHeight, getCellsWidth } from './cellSize';

type Props = {
  /** The first day of the month that is shown. */
  month: CalendarDate;
  monthName: string;
  language: Language;
  chosen: CalendarDate;
  isSelectable: (date: CalendarDate) => boolean;
  onChoose: (date: CalendarDate) => void;
  fontSize: number;
};

/** Of the longest months. */
const MOST_WEEKS = 6;

/** The days of a month; the sheet around them is as high in every month, so that its buttons stay under the finger. */
export const DayGrid = ({ month, monthName, language, chosen, isSelectable, onChoose, fontSize }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  const write = (number: number) => writeDigits(number, language);
  const daysBefore = getDayOfWeek(month, 'en-US', language === 'fa' ? 'sat' : 'sun');
  const days = Array.from({ length: month.calendar.getDaysInMonth(month) }, (_, index) => month.add({ days: index }));
  const freeWeeks = MOST_WEEKS - Math.ceil((daysBefore + days.length) / 7);
  const today = useToday();
  return (
    <View style={[styles.grid, direction.row]}>
      {weekdays[language].map((weekday) => (
        <View key={weekday} style={styles.weekday}>
          <Text size={fontSize - 2} style={{ color: color.COLOR_TEXT_200 }}>
            {weekday}
          </Text>
        </View>
      ))}
      {daysBefore > 0 && <View style={{ width: getCellsWidth(daysBefore, 7) }} />}
      {days.map((date) => (
        <CalendarCell
          key={date.day}
          label={write(date.day)}
          accessibilityLabel={`${write(date.day)} ${monthName} ${write(date.year)}`}
          columns={7}
          fontSize={fontSize}
          selected={isSameDay(date, chosen)}
          current={isSameDay(date, today)}
          disabled={!isSelectable(date)}
          onPress={() => onChoose(date)}
        />
      ))}
      {freeWeeks > 0 && <View style={{ width: '100%', height: freeWeeks * getCellHeight(fontSize) }} />}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexWrap: 'wrap', width: '100%' },
  weekday: { width: getCellsWidth(1, 7), alignItems: 'center', paddingVertical: 6 },
});
