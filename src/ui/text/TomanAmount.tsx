import type { ReactElement, ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { TomanSign } from './TomanSign';

type Props = {
  children: ReactNode;
  fontSize: number;
  /** The default sign's colour; the theme's text colour when absent. */
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
  textAlign?: TextStyle['textAlign'];
  /** Drawn in place of the default sign. */
  symbol?: ReactElement;
  symbolTestID?: string;
};

const getPlace = (textAlign: TextStyle['textAlign']) => {
  if (textAlign === 'center') return 'center';
  return textAlign === 'right' ? 'flex-end' : 'flex-start';
};

/** The Toman sign to the left of an amount, in both languages. The amount itself says its unit to screen readers. */
export const TomanAmount = ({ children, fontSize, symbol, ...props }: Props) => (
  <View style={[styles.row, { justifyContent: getPlace(props.textAlign) }, props.style]}>
    <TomanSign fontSize={fontSize} color={props.color} symbol={symbol} testID={props.symbolTestID} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'nowrap', alignItems: 'center' },
});
