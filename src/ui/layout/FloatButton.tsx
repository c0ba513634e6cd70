import type { ReactElement } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { useTabBarInset } from './useTabBarInset';

type Props = {
  onPress: () => void;
  renderIcon?: ReactElement;
  /** Shown in place of the icon. */
  title?: string;
  accessibilityLabel?: string;
};

/** Stands in the corner of a page, on a tab clear of the tab bar. */
export const FloatButton = ({ onPress, renderIcon, title, accessibilityLabel = title }: Props) => {
  const { color } = useTheme();
  const inset = useTabBarInset();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: color.COLOR_PRIMARY, bottom: Math.max(20, inset + 8), opacity: pressed ? 0.8 : 1 },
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
