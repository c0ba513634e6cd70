import type { ReactElement } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

type Props = {
  onPress: () => void;
  renderIcon?: ReactElement;
  /** Shown in place of the icon. */
  title?: string;
  /** Stands clear of the floating tab bar. */
  hasTab?: boolean;
  accessibilityLabel?: string;
};

export const FloatButton = ({ onPress, renderIcon, title, hasTab, accessibilityLabel = title }: Props) => {
  const { color } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: color.COLOR_PRIMARY, bottom: hasTab ? 70 : 20, opacity: pressed ? 0.8 : 1 },
      ]}
    >
      {title ? <Text style={{ color: color.COLOR_ON_PRIMARY }}>{title}</Text> : renderIcon}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    zIndex: 1,
    width: 45,
    height: 45,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
