import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import { getMarkText } from '../markText';
import type { BasePriceId, ChartPoint } from '../models';
import type { ChartPress } from '../series/useChartPress';

export type MinMaxProps = {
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

/** Names the highest or the lowest point of a line while no finger is on it. */
export const MinMax = ({ min_max: point, is_min: isMin, width, press, basePriceIndex, coinChartType }: MinMaxProps) => {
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
        {getMarkText(point, basePriceIndex, language, coinChartType)}
      </Text>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  mark: { position: 'absolute', height: HEIGHT, alignItems: 'flex-start', pointerEvents: 'none' },
  above: { flexDirection: 'column-reverse' },
  up: { transform: [{ rotate: '180deg' }] },
});
