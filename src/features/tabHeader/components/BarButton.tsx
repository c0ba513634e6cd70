/*
 * Draws a pressable 44 points high that dims to 0.55 while held; the vertical `hitSlop` adds 6
 * points above and below, so touches count over 56.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

type Props = {
  accessibilityLabel: string;
  /** What a screen reader says of its marks. */
  'aria-valuetext'?: string;
  onPress?: () => void;
  children: ReactNode;
};

/**
 * The fixed props follow the spread and therefore win over anything passed in.
 */
export const BarButton = (props: Props) => (
  <Pressable
    {...props}
    accessibilityRole="button"
    hitSlop={{ top: 6, bottom: 6 }}
    style={({ pressed }) => [styles.button, { opacity: pressed ? 0.55 : 1 }]}
  />
);

const styles = StyleSheet.create({
  button: { minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
