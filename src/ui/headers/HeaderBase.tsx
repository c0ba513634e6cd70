import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';

import { LayoutConstants } from '../layout/constants';

type Props = {
  children?: ReactNode;
  transparent?: boolean;
  /** Wins over `transparent`. */
  backgroundColor?: ColorValue;
  showBorder?: boolean;
};

/** The bar that every header is drawn on. */
export const HeaderBase = ({ children, transparent, backgroundColor, showBorder = true }: Props) => {
  const { color } = useTheme();
  const ownColor = transparent ? 'transparent' : color.COLOR_SURFACE_100;
  return (
    <View style={[styles.bar, { backgroundColor: backgroundColor ?? ownColor }]}>
      {children}
      {showBorder && <View style={[styles.border, { backgroundColor: color.COLOR_BORDER_200 }]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: LayoutConstants.HeaderHeight,
    paddingHorizontal: 5,
  },
  border: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1 },
});
