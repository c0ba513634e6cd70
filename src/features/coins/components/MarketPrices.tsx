/*
 * Stacks the two prices of a market row, the leading one animated and the other as plain text
 * under it. The caller decides which leads, and that choice also settles which line is marked as
 * Toman and gets Persian digits. A missing leading price is replaced by a still placeholder, and
 * the second line is drawn in any case.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AnimatedPriceText } from '@/ui/text/AnimatedPriceText';
import { Text } from '@/ui/text/Text';

import { marketColumns as columns } from './marketColumns';
import type { RowSizes } from './rowSizes';
import { MISSING, writeToman, writeUsd } from './rowTexts';

type Props = {
  usd?: number;
  toman?: number;
  /** What the price belongs to: another key never flashes. */
  identityKey: string;
  /** Else the Toman price stands first. */
  isUsdFirst: boolean;
  sizes: RowSizes;
  style: StyleProp<ViewStyle>;
};

/** The price column of the market table: the price in which the asset is traded over the other one. */
export const MarketPrices = ({ usd, toman, identityKey, isUsdFirst, sizes, style }: Props) => {
  const { color } = useTheme();
  const isPersian = useTranlator().language === 'fa';
  const usdText = writeUsd(usd);
  const tomanText = writeToman(toman);
  // Compared with `undefined` below, so a price of 0 is still shown as a price. A missing one does
  // not let the other move up: with dollars first and only Toman known, the placeholder stands
  // over the Toman price.
  const main = isUsdFirst ? usd : toman;
  // A missing Toman price is not marked as Toman, so its text gets neither that mark nor Persian
  // digits.
  const isTomanSecond = isUsdFirst && toman !== undefined;
  const [mainText, secondText] = isUsdFirst ? [usdText, tomanText] : [tomanText, usdText];

  return (
    <View style={style}>
      {main === undefined ? (
        <Text size={14} weight="500" style={[columns.first, { color: color.COLOR_TEXT_500 }]}>
          {MISSING}
        </Text>
      ) : (
        <AnimatedPriceText
          identityKey={identityKey}
          value={main}
          formattedValue={mainText}
          toman={!isUsdFirst}
          farsiNum={!isUsdFirst && isPersian}
          size={sizes.price}
          weight="500"
          initColor={color.COLOR_TEXT_500}
          adjustsFontSizeToFit
          style={[columns.first, styles.figures]}
        />
      )}
      <Text
        size={sizes.otherPrice}
        numberOfLines={1}
        adjustsFontSizeToFit
        toman={isTomanSecond}
        farsiNum={isTomanSecond && isPersian}
        style={[columns.second, styles.figures, { color: color.COLOR_TEXT_200 }]}
      >
        {secondText}
      </Text>
    </View>
  );
};

/**
 * Digits of equal width keep the figures in place while prices tick.
 */
const styles = StyleSheet.create({
  figures: { fontVariant: ['tabular-nums'] },
});
