/*
 * Places a text and a chevron at an extreme point of a line, below the lowest and above the
 * highest. The width of the text is estimated first; then text and chevron are each kept inside
 * the plot. While a finger is active the mark stays mounted with an opacity of 0, changed without
 * a React render.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { getTomanMetrics } from '@/core/numbers/toman';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';
import { measureText } from '@/ui/text/textWidth';
import { useFontSize } from '@/ui/text/useFontSize';

import { getMarkText } from '../markText';
import type { BasePriceId, ChartPoint } from '../models';
import type { ChartPress } from '../series/useChartPress';

export type MinMaxProps = {
  min_max: ChartPoint;
  /** What the other mark names. */
  other?: ChartPoint;
  is_min: boolean;
  /** Of the plot. */
  width: number;
  press: ChartPress;
  basePriceIndex: BasePriceId;
  /** What a coin's chart shows; empty for prices and for other charts. */
  coinChartType?: string;
};

const { CURSOR_MinMax: HEIGHT, MINMAX_WIDTH: WIDTH } = LayoutConstants;

const SIZE = 10;
/** A width is reckoned, not measured. */
const SLACK = 1.08;
const CHEVRON = 8;
/** Kept free at the ends of the plot. */
const EDGE = 6;

/** Names the highest or the lowest point of a line while no finger is on it. */
export const MinMax = ({ min_max: point, other, is_min: isMin, width, press, ...shown }: MinMaxProps) => {
  const { basePriceIndex, coinChartType: category } = shown;
  const { color } = useTheme();
  const { language } = useTranlator();
  const visibility = useAnimatedStyle(() => ({ opacity: press.gestureActive.get() ? 0 : 1 }));
  const fontSize = useFontSize(SIZE);
  // Figures of a category are not toman amounts even when currency 2 is chosen, so they get no
  // sign and no room for one.
  const isToman = basePriceIndex === 2 && !category;
  const text = getMarkText(point, other, { basePriceIndex, language, category });
  const { size: sign, gap } = getTomanMetrics(fontSize);
  const needed = SLACK * measureText(text) * fontSize + (isToman ? sign + gap : 0);
  // At least WIDTH, at most the plot without its two edges: 288 of 300. The upper limit is applied
  // last, so the bounds of textLeft can't cross.
  const textWidth = Math.min(Math.max(needed, WIDTH), width - 2 * EDGE);
  // In a plot of 300, a text 60 wide would start at -20 for a point at 10 and is moved to 6; for a
  // point at 290 it moves from 260 to 234.
  const textLeft = Math.min(Math.max(point.x - textWidth / 2, EDGE), width - textWidth - EDGE);
  // Near an end the box is no longer centred on the point, so the text keeps to the side where the
  // point is: left for 10, right for 290.
  const getAlign = () => {
    if (point.x < textWidth / 2) return 'left';
    return point.x > width - textWidth / 2 ? 'right' : 'center';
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
        size={SIZE}
        toman={isToman}
        numberOfLines={1}
        style={{ left: textLeft, width: textWidth, color: color.COLOR_TEXT_500, lineHeight: 13, textAlign: getAlign() }}
      >
        {text}
      </Text>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  mark: { position: 'absolute', height: HEIGHT, alignItems: 'flex-start', pointerEvents: 'none' },
  above: { flexDirection: 'column-reverse' },
  up: { transform: [{ rotate: '180deg' }] },
});
