import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { Icons } from '../icons/Icons';
import { LiveText } from '../text/LiveText';
import { calendarTexts } from './calendar/calendarNames';
import { checkDateTexts, readDateTexts, translateDateTexts } from './dateFields';
import { DateTimeSheet } from './DateTimeSheet';
import { FormInput } from './FormInput';
import { typeDate } from './typeDate';
import { useToday } from './useToday';

type Props = {
  /** Year, month and day in the calendar of the language; read once, when the fields are first shown. */
  currentDate?: string;
  /** Called with the day each time the fields come to name one. */
  onChangeDate: (date: string) => void;
  /** Called when the fields name no valid day, so that the caller does not go on with the last one. */
  onInvalidDate?: () => void;
  /** Shown when the fields have no error of their own. */
  error?: string;
  disableFutureDate?: boolean;
};

const fields = [
  { name: 'year', length: 4 },
  { name: 'month', length: 2 },
  { name: 'day', length: 2 },
] as const;

/** A day, typed or chosen in a calendar. */
export const DatePicker = ({ currentDate, onChangeDate, onInvalidDate, error, disableFutureDate = false }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const today = useToday();
  const [typed, setTyped] = useState(() => ({ texts: readDateTexts(currentDate), language }));
  const texts = typed.language === language ? typed.texts : translateDateTexts(typed.texts, typed.language, language);
  const setTexts = (next: typeof texts) => setTyped({ texts: next, language });
  const [isChoosing, setIsChoosing] = useState(false);
  const direction = useDirection();
  const { date, errors } = checkDateTexts(texts, language, disableFutureDate ? today : undefined);
  const fieldError = errors.day ?? errors.month ?? errors.year;
  const errorTexts = { ...value, other_calendar: calendarTexts[language].otherCalendar };
  const message = fieldError ? errorTexts[fieldError] : error;

  const report = useEffectEvent((day?: string) => (day ? onChangeDate(day) : onInvalidDate?.()));
  useEffect(() => report(date), [date]);

  return (
    <View style={styles.column}>
      <View style={styles.row}>
        {fields.map(({ name, length }) => (
          <View
            key={name}
            style={[
              styles.box,
              { flex: length, borderColor: errors[name] ? color.COLOR_CHART_DOWN_BORDER : color.COLOR_BORDER_200 },
            ]}
          >
            <FormInput
              type="default"
              latinDigits
              selectTextOnFocus
              accessibilityLabel={value[name]}
              placeholder={value[name]}
              initialValue={texts[name] ?? ''}
              onChangeText={(text) => setTexts(typeDate(texts, name, text, length))}
              keyboardType="number-pad"
              autoCorrect={false}
              autoCapitalize="none"
              textAlign="center"
              style={styles.input}
            />
          </View>
        ))}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.selected_date}
          onPress={() => setIsChoosing(true)}
          style={({ pressed }) => [
            styles.box,
            styles.button,
            { borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.6 : 1 },
          ]}
        >
          <Icons.Calender width={20} height={20} stroke={color.COLOR_TEXT_300} />
        </Pressable>
      </View>
      {message ? (
        <LiveText size={12} style={[styles.error, direction.align, { color: color.COLOR_RED_PRIMARY }]}>
          {message}
        </LiveText>
      ) : null}
      <DateTimeSheet
        isVisible={isChoosing}
        currentDate={date ?? currentDate}
        disableFutureDate={disableFutureDate}
        onCancel={() => setIsChoosing(false)}
        onConfirm={(day) => {
          setTexts(day);
          setIsChoosing(false);
        }}
      />
    </View>
  );
};

const ROW_HEIGHT = 45;

const styles = StyleSheet.create({
  column: { width: '100%' },
  row: { flexDirection: 'row', gap: 8, height: ROW_HEIGHT },
  box: { borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
  button: { width: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  input: { height: ROW_HEIGHT - 2, paddingHorizontal: 0 },
  error: { paddingTop: 5 },
});
