import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';

import { getTomanMetrics } from '@/core/numbers/toman';

import { ThemedSymbol, TomanSymbol } from './TomanSymbol';

type Props = {
  /** Off: the children alone. */
  enabled?: boolean;
  children: ReactNode;
  fontSize: number;
  /** The default sign's colour; the theme's text colour when absent. */
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
  textAlign?: TextStyle['textAlign'];
  accessibilityLabel?: string;
  /** Drawn in place of the default sign. */
  symbol?: ReactElement<SvgProps>;
  symbolTestID?: string;
};

const hidden = {
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
  'aria-hidden': true,
} as const;

const getPlace = (textAlign: TextStyle['textAlign']) => {
  if (textAlign === 'center') return 'center';
  return textAlign === 'right' ? 'flex-end' : 'flex-start';
};

/** The Toman sign to the left of an amount, in both languages. */
export const TomanAmount = ({ enabled = true, children, fontSize, symbol, ...props }: Props) => {
  if (!enabled) return children;
  const { size, gap, translateY } = getTomanMetrics(fontSize);
  const sign = { ...hidden, style: { flexShrink: 0, transform: [{ translateY }] } };
  const box = { ...sign, width: size, height: size, testID: props.symbolTestID };
  return (
    <View
      accessible={props.accessibilityLabel ? true : undefined}
      accessibilityLabel={props.accessibilityLabel}
      style={[styles.row, { gap, justifyContent: getPlace(props.textAlign) }, props.style]}
    >
      {symbol && cloneElement(symbol, sign)}
      {!symbol && (props.color ? <TomanSymbol {...box} color={props.color} /> : <ThemedSymbol {...box} />)}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { direction: 'ltr', flexDirection: 'row', flexWrap: 'nowrap', alignItems: 'center' },
});
