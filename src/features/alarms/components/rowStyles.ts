import { StyleSheet } from 'react-native';

export const ALARM_ROW_HEIGHT = 70;

/** The coin stands left and the switch right in both languages. */
export const rowStyles = StyleSheet.create({
  row: { minHeight: ALARM_ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  /** All but the switch, which stands beside what opens the alarm. */
  alarm: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  coin: { width: 92, flexDirection: 'row', alignItems: 'center', gap: 8 },
  lines: { flex: 1, minWidth: 0, gap: 6, paddingHorizontal: 8 },
});
