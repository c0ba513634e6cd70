/*
 * Draws a round, outlined button with the buy icon, whose label, icon size and action come from
 * the row that holds it.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';

import { marketColumns } from './marketColumns';

/**
 * label is required because the icon says nothing to a screen reader; it is not drawn.
 */
type Props = { label: string; iconSize: number; disabled?: boolean; onPress?: () => void };

/** Leads from a coin's row to where it can be bought. */
export const BuyButton = ({ label, iconSize, disabled, onPress }: Props) => {
  const { color } = useTheme();
  // hitSlop widens the touch area by 8 on each side without taking room in the row. Later styles
  // win, so the opacity for a press overrides the one for disabled.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [
        marketColumns.buyCircle,
        { borderColor: color.COLOR_BORDER_100 },
        disabled && styles.disabled,
        pressed && styles.pressed,
      ]}
    >
      <Icons.Buy width={iconSize} height={iconSize} stroke={color.COLOR_PRIMARY} />
    </Pressable>
  );
};

const styles = StyleSheet.create({ disabled: { opacity: 0.3 }, pressed: { opacity: 0.6 } });
