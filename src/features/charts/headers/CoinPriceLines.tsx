import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { defaultFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { AnimatedPriceText } from '@/ui/text/AnimatedPriceText';
import { Text } from '@/ui/text/Text';

import type { getCoinFigures } from './coinFigures';
import { TetherRateNote } from './TetherRateNote';

type Props = {
  figures: ReturnType<typeof getCoinFigures>;
  isTomanFirst: boolean;
  rate: 'tether' | 'dollar';
  hasRate: boolean;
  /** In place of the other currency. */
  btcChange?: string;
  /** The prices are live: a change flashes. */
  isLive: boolean;
};

/** The price with its change, and the same price in another currency. */
export const CoinPriceLines = ({ figures, isTomanFirst, rate, hasRate, btcChange, isLive }: Props) => {
  const { color } = useTheme();
  const isPersian = useTranlator().language === 'fa';
  const { usd, toman, percent, dollar } = figures;
  const direction = percent >= 0 ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
  const soft = { color: color.COLOR_TEXT_300 };

  const renderSecondLine = () => {
    if (btcChange !== undefined) {
      return (
        <>
          <Text size={11} style={soft}>
            {btcChange}
          </Text>
          <Text size={10} style={soft}>
            BTC
          </Text>
        </>
      );
    }
    if (!isTomanFirst && !isPersian) return null;
    return (
      <>
        <Text size={11} toman={!isTomanFirst} numberOfLines={1} style={soft}>
          {isTomanFirst ? defaultFormatters.format(usd, 'usd') : defaultFormatters.format(toman, 'toman')}
        </Text>
        {isPersian && hasRate && <TetherRateNote value={dollar} color={color.COLOR_TEXT_200} rate={rate} />}
      </>
    );
  };

  return (
    <>
      <View style={styles.line}>
        <AnimatedPriceText
          value={isTomanFirst ? toman : usd}
          template={isTomanFirst ? 'toman' : 'usd'}
          identityKey={String(isLive)}
          transition={isLive}
          weight="700"
          size={22}
          initColor={color.COLOR_TEXT_500}
        />
        <View style={[styles.chip, { backgroundColor: colorToHexWithOpacity(direction, 0.1) }]}>
          <Text size={12} style={{ color: direction }}>
            {defaultFormatters.format(percent, 'percent')}
          </Text>
        </View>
      </View>
      <View style={[styles.line, { gap: 4 }]}>{renderSecondLine()}</View>
    </>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  chip: { borderRadius: 4, paddingHorizontal: 5, paddingVertical: 1 },
});
