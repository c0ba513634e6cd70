import { Pressable } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';

import { marketColumns } from './marketColumns';

type Props = { label: string; iconSize: number; disabled?: boolean; onPress?: () => void };

/** Leads from a coin's row to where it can be bought. */
export const BuyButton = ({ label, iconSize, disabled, onPress }: Props) => {
  const { color } = useTheme();
  return (
    <Pressable
      // a browser takes no button inside the row, which is one itself
      accessibilityRole="link"
      accessibilityLabel={label}
      disabled={disabled}
      hitSlop={8}
      onPress={(event) => {
        event.stopPropagation();
        onPress?.();
      }}
      style={({ pressed }) => [
        marketColumns.buyCircle,
        { borderColor: color.COLOR_BORDER_100, opacity: pressed ? 0.6 : 1 },
      ]}
    >
      <Icons.Buy width={iconSize} height={iconSize} stroke={color.COLOR_PRIMARY} />
    </Pressable>
  );
};
