import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { type Language, useTranlator } from '@/core/language/language';
import { defaultFormatters, getNumberFormatter } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import type { BasePriceId, ChartPoint } from '../models';
import type { ChartPress } from '../series/useChartPress';

type Props = {
  min_max: ChartPoint;
  is_min: boolean;
  /** Of the plot. */
  width: number;
  press: ChartPress;
  basePriceIndex: BasePriceId;
  /** What a coin's chart shows; empty for prices and for other charts. */
  coinChartType?: string;
};

const { CURSOR_MinMax: HEIGHT, MINMAX_WIDTH: WIDTH } = LayoutConstants;

const CHEVRON = 8;
/** Kept free at the ends of the plot. */
const EDGE = 6;

const getText = (point: ChartPoint, base: BasePriceId, language: Language, category?: string) => {
  if (category) return point.valueY;
  if (base === 3) return point.btcChange;
  if (base === 1) return defaultFormatters.format(point.usdPriceNumber || '0', 'usd');
  const toman = point.tomanPriceNumber;
  // "118 thousand" may be the highest and the lowest price of a day
  const precision = toman < 1e6 ? 'auto' : 'medium';
  const template = language === 'fa' ? 'irt' : 'number';
  return getNumberFormatter({ language, template, precision }).toPlainString(toman || '0');
};

/** Names the highest or the lowest point of a line while no finger is on it. */
export const MinMax = ({ min_max: point, is_min: isMin, width, press, basePriceIndex, coinChartType }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const visibility = useAnimatedStyle(() => ({ opacity: press.gestureActive.get() ? 0 : 1 }));
  const textLeft = Math.min(Math.max(point.x - WIDTH / 2, EDGE), width - WIDTH - EDGE);
  const getAlign = () => {
    if (point.x < WIDTH / 2) return 'left';
    return point.x > width - WIDTH / 2 ? 'right' : 'center';
  };
  return (
    <Animated.View
      style={[styles.mark, { width, top: isMin ? point.y : point.y - HEIGHT }, !isMin && styles.above, visibility]}
    >
      <View
        style={[{ left: Math.min(Math.max(point.x - CHEVRON / 2, EDGE), width - CHEVRON - EDGE) }, !isMin && styles.up]}
      >
        <Icons.Down width={CHEVRON} height={CHEVRON} stroke={color.COLOR_TEXT_500} strokeWidth={2.5} />
      </View>
      <Text
        size={10}
        toman={basePriceIndex === 2 && !coinChartType}
        numberOfLines={1}
        style={{ left: textLeft, width: WIDTH, color: color.COLOR_TEXT_500, lineHeight: 13, textAlign: getAlign() }}
      >
        {getText(point, basePriceIndex, language, coinChartType)}
      </Text>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  mark: { position: 'absolute', height: HEIGHT, alignItems: 'flex-start', pointerEvents: 'none' },
  above: { flexDirection: 'column-reverse' },
  up: { transform: [{ rotate: '180deg' }] },
});
