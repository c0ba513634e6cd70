/*
 * Draws a pressable row with an icon and a title, laid out by the direction of the language.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import type { Icon } from '@/ui/icons/icon';
import { Text } from '@/ui/text/Text';

type Props = { title: string; icon: Icon; onPress: () => void };

/**
 * The icon is renamed with a capital because JSX takes a lower-case tag for a built-in element and
 * not for a component held in a variable.
 */
export const MenuRow = ({ title, icon: Drawing, onPress }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, direction.row, pressed && { backgroundColor: color.COLOR_SURFACE_200 }]}
    >
      <Drawing width={22} height={22} stroke={color.COLOR_TEXT_300} />
      <Text size={15} weight="500" style={[styles.title, direction.align, { color: color.COLOR_TEXT_400 }]}>
        {title}
      </Text>
    </Pressable>
  );
};

/**
 * The title takes the width that the icon leaves, and the row grows beyond 56 if its text needs
 * more height.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', minHeight: 56, alignItems: 'center', gap: 12, paddingHorizontal: 8, borderRadius: 10 },
  title: { flex: 1 },
});
