import { type CalendarDate, startOfMonth, toCalendar } from '@internationalized/date';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';

import { SegmentBtn } from '../../controls/SegmentBtn';
import { Icons } from '../../icons/Icons';
import { LayoutConstants } from '../../layout/constants';
import { Text } from '../../text/Text';
import { gregorian, persian } from '../parseDateInput';
import { CalendarCell } from './CalendarCell';
import { calendarNames, calendarTexts } from './calendarNames';
import { DayGrid } from './DayGrid';

type Props = {
  chosen: CalendarDate;
  onChoose: (date: CalendarDate) => void;
  /** The first and the last day that can be chosen. */
  first: CalendarDate;
  last: CalendarDate;
  fontSize: number;
};

const calendars = [gregorian, persian];

const clamp = (date: CalendarDate, first: CalendarDate, last: CalendarDate) => {
  if (date.compare(first) < 0) return first;
  return date.compare(last) > 0 ? last : date;
};

/** A month in the Persian or the Gregorian calendar; its title leads to the years and months. */
export const Calendar = ({ chosen, onChoose, first, last, fontSize }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  const isPersian = language === 'fa';
  const calendarIndex = useSharedValue(isPersian ? 1 : 0);
  const [calendar, setCalendar] = useState(isPersian ? persian : gregorian);
  const [shownDay, setShownDay] = useState(() => clamp(chosen, first, last));
  const [panel, setPanel] = useState<'days' | 'months' | 'years'>('days');

  const names = calendarNames[calendar.identifier === 'persian' ? 'persian' : 'gregory'][language];
  const month = startOfMonth(toCalendar(shownDay, calendar));
  const [firstMonth, lastMonth] = [first, last].map((date) => startOfMonth(toCalendar(date, calendar)));
  const isSelectable = (date: CalendarDate) => date.compare(first) >= 0 && date.compare(last) <= 0;
  const isOffered = (date: CalendarDate) =>
    !!firstMonth && !!lastMonth && date.compare(firstMonth) >= 0 && date.compare(lastMonth) <= 0;

  const step = (months: 1 | -1) => {
    const target = month.add({ months });
    const pointsLeft = months < 0 !== isPersian;
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={calendarTexts[language][months < 0 ? 'previous' : 'next']}
        disabled={!isOffered(target)}
        onPress={() => setShownDay(target)}
        style={[styles.step, { opacity: isOffered(target) ? 1 : 0.3 }]}
      >
        <Icons.Down
          width={22}
          height={22}
          stroke={color.COLOR_TEXT_400}
          style={{ transform: [{ rotate: pointsLeft ? '90deg' : '-90deg' }] }}
        />
      </Pressable>
    );
  };
  const firstYear = firstMonth?.year ?? 0;
  const years = Array.from({ length: (lastMonth?.year ?? 0) - firstYear + 1 }, (_, index) => firstYear + index);

  return (
    <View style={styles.column}>
      <SegmentBtn
        noMargin
        buttons={calendars.map(({ identifier }, id) => ({
          id,
          label: calendarNames[identifier === 'persian' ? 'persian' : 'gregory'][language].label,
        }))}
        width={LayoutConstants.WIDTH - 40}
        height={40}
        currentIndex={calendarIndex}
        activeTintColor={color.COLOR_PRIMARY}
        onChange={(index) => setCalendar(calendars[index] ?? persian)}
      />
      <View style={[styles.head, direction.row]}>
        {step(-1)}
        <Pressable
          accessibilityRole="button"
          onPress={() => setPanel(panel === 'days' ? 'years' : 'days')}
          style={styles.title}
        >
          <Text size={fontSize + 1} weight="700" style={{ color: color.COLOR_TEXT_500 }}>
            {`${names.months[month.month - 1]} ${writeDigits(month.year, language)}`}
          </Text>
        </Pressable>
        {step(1)}
      </View>
      {panel === 'days' && (
        <DayGrid
          month={month}
          monthName={names.months[month.month - 1] ?? ''}
          language={language}
          chosen={chosen}
          isSelectable={isSelectable}
          onChoose={onChoose}
          fontSize={fontSize}
        />
      )}
      <View style={[styles.grid, direction.row]}>
        {panel === 'years' &&
          years.map((year) => (
            <CalendarCell
              key={year}
              label={writeDigits(year, language)}
              columns={3}
              fontSize={fontSize}
              selected={year === month.year}
              onPress={() => {
                setShownDay(clamp(month.set({ year }), first, last));
                setPanel('months');
              }}
            />
          ))}
        {panel === 'months' &&
          names.months.map((name, index) => (
            <CalendarCell
              key={name}
              label={name}
              columns={3}
              fontSize={fontSize}
              selected={index + 1 === month.month}
              disabled={!isOffered(month.set({ month: index + 1 }))}
              onPress={() => {
                setShownDay(month.set({ month: index + 1 }));
                setPanel('days');
              }}
            />
          ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { width: '100%', gap: 4 },
  head: { alignItems: 'center', justifyContent: 'space-between' },
  step: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  grid: { flexWrap: 'wrap', width: '100%' },
});
