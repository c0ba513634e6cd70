import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import type { Icon } from '@/ui/icons/icon';
import { Text } from '@/ui/text/Text';

/** The buttons at the end of a page. */
export const ActionBar = ({ children }: { children: ReactNode }) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View
      style={[
        styles.bar,
        direction.row,
        { backgroundColor: color.COLOR_SURFACE_100, borderTopColor: color.COLOR_BORDER_200 },
      ]}
    >
      {children}
    </View>
  );
};

type Props = {
  title: string;
  icon?: Icon;
  onPress: () => void;
  /** Looks as if it could not be pressed yet; a press tells why. */
  inactive?: boolean;
};

export const ActionButton = ({ title, icon: Drawing, onPress, inactive }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  const ink = inactive ? color.COLOR_TEXT_200 : color.COLOR_ON_PRIMARY;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        direction.row,
        { backgroundColor: inactive ? color.COLOR_SURFACE_200 : color.COLOR_PRIMARY, opacity: pressed ? 0.75 : 1 },
      ]}
    >
      {Drawing && <Drawing width={20} height={20} stroke={ink} strokeWidth={1.3} />}
      <Text size={16} weight="600" style={{ color: ink }}>
        {title}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  bar: { gap: 8, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 20, borderTopWidth: 1 },
  button: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center', gap: 4, borderRadius: 8 },
});
