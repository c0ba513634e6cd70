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
  const box = { width: size, height: size, testID };
  const ownSymbol = color ? <TomanSymbol {...box} color={color} /> : <ThemedSymbol {...box} />;
  return (
    <View aria-hidden style={{ flexShrink: 0, marginRight: gap, top: translateY }}>
      {symbol ?? ownSymbol}
    </View>
  );
};
