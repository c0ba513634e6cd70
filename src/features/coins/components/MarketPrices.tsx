import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { createFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { readNumber } from '@/data/requests/readers';
import { AnimatedPriceText } from '@/ui/text/AnimatedPriceText';
import { Text } from '@/ui/text/Text';

import type { ListCoin } from '../models';
import { marketColumns as columns } from './marketColumns';

const formatters = createFormatters({ language: 'en' });

type Props = {
  coin: ListCoin;
  /** What the price belongs to: another key never flashes. */
  identityKey: string;
  /** Else the Toman price stands first. */
  isUsdFirst: boolean;
};

/** The price column of the market table: the price in which the asset is traded over the other one. */
export const MarketPrices = ({ coin, identityKey, isUsdFirst }: Props) => {
  const { color } = useTheme();
  const isPersian = useTranlator().language === 'fa';
  const usd = readNumber(coin.usd);
  const toman = readNumber(coin.toman);
  const usdText = usd === undefined ? '—' : formatters.usd.toPlainString(usd);
  const tomanText = toman === undefined ? '—' : formatters.number.toPlainString(toman);
  const main = isUsdFirst ? usd : toman;
  const isTomanSecond = isUsdFirst && toman !== undefined;

  return (
    <View style={columns.price}>
      {main === undefined ? (
        <Text size={14} weight="500" style={[columns.first, { color: color.COLOR_TEXT_500 }]}>
          —
        </Text>
      ) : (
        <AnimatedPriceText
          identityKey={identityKey}
          value={main}
          formattedValue={isUsdFirst ? usdText : tomanText}
          toman={!isUsdFirst}
          farsiNum={!isUsdFirst && isPersian}
          size={14}
          weight="500"
          initColor={color.COLOR_TEXT_500}
          adjustsFontSizeToFit
          style={[columns.first, styles.figures]}
        />
      )}
      <Text
        size={11}
        numberOfLines={1}
        adjustsFontSizeToFit
        toman={isTomanSecond}
        farsiNum={isTomanSecond && isPersian}
        style={[columns.second, styles.figures, { color: color.COLOR_TEXT_200 }]}
      >
        {isUsdFirst ? tomanText : usdText}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  figures: { fontVariant: ['tabular-nums'] },
});
