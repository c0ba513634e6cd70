import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';

import { Text } from '../text/Text';

type Props = {
  label: string;
  selected?: boolean;
  onPress?: () => void;
  /** Follows the label. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

export const FilterChip = ({ label, selected = false, onPress, children, style, ...props }: Props) => {
  const { color } = useTheme();
  return (
    <Pressable
      accessibilityLabel={label}
      {...props}
      accessibilityRole="button"
      {...selectedState(selected)}
      onPress={onPress}
      hitSlop={4}
      style={({ pressed }) => [
        styles.chip,
        { backgroundColor: selected ? color.COLOR_BORDER_200 : 'transparent' },
        style,
        pressed && styles.pressed,
      ]}
    >
      <Text
        size={12}
        weight={selected ? '600' : '400'}
        numberOfLines={1}
        style={{ color: selected ? color.COLOR_TEXT_500 : color.COLOR_TEXT_300 }}
      >
        {label}
      </Text>
      {children}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  chip: {
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 9,
  },
  pressed: { opacity: 0.65 },
});
