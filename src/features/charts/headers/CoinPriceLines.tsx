import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { defaultFormatters } from '@/core/numbers/formatters';
import { roundChange } from '@/core/numbers/roundChange';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity, standOut } from '@/core/utils/colors';
import { LayoutConstants } from '@/ui/layout/constants';
import { AnimatedPriceText } from '@/ui/text/AnimatedPriceText';
import { fitSize, keepSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import type { ChartPoint } from '../models';
import type { getCoinFigures } from './coinFigures';
import { formatTomanPrice } from './formatTomanPrice';
import { LiveTetherNote } from './LiveTetherNote';
import { TetherRateNote } from './TetherRateNote';

type Props = {
  figures: ReturnType<typeof getCoinFigures>;
  isInToman: boolean;
  rate: 'tether' | 'dollar';
  /** Not for a stablecoin, whose price is the rate. */
  hasRate: boolean;
  /** The point of a line in bitcoin: its price and change stand in place of the other currency. */
  inBitcoin?: Pick<ChartPoint, 'btcChange' | 'percentChangeNumber'>;
  /** The prices are live: a change flashes. */
  isLive: boolean;
};

/** What the logo, the buttons, the change and the gaps between them leave. */
const PRICE_WIDTH = LayoutConstants.WIDTH - 230;
const TOMAN_SIGN = 20;

const ChangeChip = ({ percent }: { percent: number }) => {
  const { color } = useTheme();
  const direction = roundChange(percent) >= 0 ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
  const ground = colorToHexWithOpacity(direction, 0.1);
  return (
    <View style={[styles.chip, { backgroundColor: ground }]}>
      <Text size={12} style={{ color: standOut(direction, ground, 4.5, color.COLOR_SURFACE_100) }}>
        {defaultFormatters.format(percent, 'percent')}
      </Text>
    </View>
  );
};

/** The price with its change, and the same price in another currency. */
export const CoinPriceLines = ({ figures, isInToman, rate, hasRate, inBitcoin, isLive }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const isPersian = language === 'fa';
  const { usd, toman, percent, dollar } = figures;
  const price = isInToman ? toman : usd;
  const priceText = isInToman ? formatTomanPrice(price, language) : defaultFormatters.format(price, 'usd');
  const besideRate = keepSize(11, useFontStep());
  const soft = { color: color.COLOR_TEXT_300 };

  const renderRate = () => {
    if (isLive && rate === 'tether') return <LiveTetherNote color={color.COLOR_TEXT_200} />;
    return dollar !== '' && <TetherRateNote value={dollar} color={color.COLOR_TEXT_200} rate={rate} />;
  };

  const renderSecondLine = () => {
    if (!usd && !toman) {
      return (
        <Text size={11} style={soft}>
          {value.deprecated}
        </Text>
      );
    }
    if (inBitcoin) {
      return (
        <>
          <Text size={11} style={soft}>
            {inBitcoin.btcChange}
          </Text>
          <Text size={10} style={soft}>
            BTC
          </Text>
          <ChangeChip percent={inBitcoin.percentChangeNumber} />
        </>
      );
    }
    // a price that nobody knows is not 0
    if ((!isInToman && !isPersian) || !(isInToman ? usd : toman)) return null;
    // nor has the dollar a rate beside its price
    const showsRate = isPersian && hasRate && usd !== 1;
    return (
      <>
        <Text size={showsRate ? besideRate : 11} toman={!isInToman} numberOfLines={1} style={soft}>
          {isInToman ? defaultFormatters.format(usd, 'usd') : defaultFormatters.format(toman, 'toman')}
        </Text>
        {showsRate && renderRate()}
      </>
    );
  };

  return (
    <>
      <View style={styles.line}>
        {price ? (
          <AnimatedPriceText
            value={price}
            formattedValue={priceText}
            toman={isInToman}
            identityKey={`${isLive} ${isInToman}`}
            transition={isLive}
            weight="700"
            size={fitSize(priceText, PRICE_WIDTH - (isInToman ? TOMAN_SIGN : 0), [22, 20, 18, 16, 14, 12])}
            initColor={color.COLOR_TEXT_500}
          />
        ) : (
          <Text weight="700" size={22} style={{ color: color.COLOR_TEXT_500 }}>
            —
          </Text>
        )}
        {percent !== null && !inBitcoin && <ChangeChip percent={percent} />}
      </View>
      <View style={[styles.line, styles.second]}>{renderSecondLine()}</View>
    </>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // on narrow phones the rate has a line of its own
  second: { flexWrap: 'wrap', columnGap: 4, rowGap: 0 },
  chip: { borderRadius: 4, paddingHorizontal: 5, paddingVertical: 1 },
});
