import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

type Props = { label: string; height: number; onPress?: () => void };

/** Names what the chart shows, and opens the choice. */
export const ShownButton = ({ label, height, onPress }: Props) => {
  const { color } = useTheme();
  const reach = (44 - height) / 2;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      hitSlop={{ top: reach, bottom: reach }}
      style={({ pressed }) => [
        styles.button,
        { height, borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.6 : 1 },
      ]}
    >
      <Icons.Down width={16} height={16} stroke={color.COLOR_TEXT_300} />
      <Text size={12} numberOfLines={1} style={{ color: color.COLOR_TEXT_300, flexShrink: 1 }}>
        {label}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 8,
    borderWidth: 1,
  },
});
