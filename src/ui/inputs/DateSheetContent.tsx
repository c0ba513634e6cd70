import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { toCalendar } from '@internationalized/date';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { twoDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';

import { SheetButton } from '../sheets/SheetButton';
import { SheetHeader } from '../sheets/SheetHeader';
import { useSheetBottomPadding } from '../sheets/useSheetBottomPadding';
import { Calendar } from './calendar/Calendar';
import { getCalendar, parseDateInput } from './parseDateInput';
import { useToday } from './useToday';

export type DateSheetProps = {
  /** Year, month and day in the calendar of the language. */
  currentDate?: string;
  disableFutureDate?: boolean;
  /** Month and day have two digits. */
  onConfirm: (date: { year: string; month: string; day: string }) => void;
};

type Props = DateSheetProps & { onClose: () => void };

const YEARS_BACK = 14;

/** Shrinks by half points until the calendar fits; it never grows while the sheet is open. */
const fitFontSize = (size: number, height: number, allowedHeight: number) =>
  height > allowedHeight ? Math.max(10, Math.min(size, Math.floor((size * allowedHeight * 2) / height) / 2)) : size;

export const DateSheetContent = ({ currentDate = '', disableFutureDate = false, onConfirm, onClose }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const allowedHeight = 0.9 * useWindowDimensions().height;
  const paddingBottom = useSheetBottomPadding(16);
  const [fontSize, setFontSize] = useState(14);
  const now = useToday();
  const [chosen, setChosen] = useState(() => parseDateInput(currentDate, language) ?? now);

  const calendar = getCalendar(language);
  const today = toCalendar(now, calendar);
  const first = today.set({ month: 1, day: 1 }).subtract({ years: YEARS_BACK });
  const lastOfYear = today.set({ month: 1, day: 1 }).add({ years: 1 }).subtract({ days: 1 });
  const last = disableFutureDate ? today : lastOfYear;
  const canConfirm = chosen.compare(first) >= 0 && chosen.compare(last) <= 0;

  const confirm = () => {
    const { year, month, day } = toCalendar(chosen, calendar);
    onConfirm({ year: String(year), month: twoDigits(month), day: twoDigits(day) });
    onClose();
  };
  return (
    <BottomSheetScrollView>
      <View
        onLayout={({ nativeEvent }) => setFontSize(fitFontSize(fontSize, nativeEvent.layout.height, allowedHeight))}
        style={[styles.content, { paddingBottom }]}
      >
        <SheetHeader title={value.buy_date} />
        <Calendar chosen={chosen} onChoose={setChosen} first={first} last={last} fontSize={fontSize} />
        <View style={[styles.buttons, direction.row]}>
          <SheetButton
            title={value.confirm}
            color={color.COLOR_ON_PRIMARY}
            backgroundColor={color.COLOR_PRIMARY}
            disabled={!canConfirm}
            onPress={confirm}
            style={styles.button}
          />
          <SheetButton
            title={value.cancel}
            color={color.COLOR_TEXT_300}
            backgroundColor={color.COLOR_SURFACE_200}
            onPress={onClose}
            style={styles.button}
          />
        </View>
      </View>
    </BottomSheetScrollView>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20 },
  buttons: { gap: 10, marginTop: 12 },
  button: { flex: 1, height: 48 },
});
