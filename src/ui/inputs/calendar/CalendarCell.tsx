import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';

import { Text } from '../../text/Text';
import { getCellHeight, getCellsWidth } from './cellSize';

type Props = {
  label: string;
  accessibilityLabel?: string;
  /** How many stand in a row. */
  columns: number;
  fontSize: number;
  selected?: boolean;
  /** Outlined: the present day. */
  current?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** A day, a month or a year to choose. */
export const CalendarCell = ({ label, accessibilityLabel = label, columns, fontSize, onPress, ...state }: Props) => {
  const { color } = useTheme();
  const { selected = false, disabled = false, current = false } = state;
  const textColor = selected ? color.COLOR_ON_PRIMARY : color.COLOR_TEXT_400;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      {...selectedState(selected)}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.cell,
        { width: getCellsWidth(1, columns), height: getCellHeight(fontSize), opacity: pressed ? 0.6 : 1 },
      ]}
    >
      <View
        style={[
          styles.mark,
          current && { borderWidth: 1, borderColor: color.COLOR_PRIMARY },
          selected && { backgroundColor: color.COLOR_PRIMARY },
        ]}
      >
        <Text
          size={fontSize}
          weight={selected ? '700' : '400'}
          style={{ color: textColor, opacity: disabled ? 0.35 : 1 }}
        >
          {label}
        </Text>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  cell: { padding: 2 },
  mark: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
});
