import type { ReactElement } from 'react';
import { type ColorValue, View } from 'react-native';

import { getTomanMetrics } from '@/core/numbers/toman';

import { ThemedSymbol, TomanSymbol } from './TomanSymbol';

type Props = {
  /** Of the amount that follows. */
  fontSize: number;
  /** The theme's text colour when absent. */
  color?: ColorValue;
  /** Drawn in place of the default sign. */
  symbol?: ReactElement;
  testID?: string;
};

/** The Toman sign in its place before an amount. */
export const TomanSign = ({ fontSize, color, symbol, testID }: Props) => {
  const { size, gap, translateY } = getTomanMetrics(fontSize);
  const place = { position: 'relative', flexShrink: 0, marginRight: gap, top: translateY } as const;
  if (symbol) {
    return (
      <View aria-hidden style={place}>
        {symbol}
      </View>
    );
  }
  const sign = { width: size, height: size, style: place, testID, 'aria-hidden': true };
  return color ? <TomanSymbol {...sign} color={color} /> : <ThemedSymbol {...sign} />;
};
