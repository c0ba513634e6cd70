/*
 * Draws a row of dots whose width and colour are computed from the scroll offset of a paged list.
 * Every dot reads the same shared value and needs only its own index, so one dot narrows while its
 * neighbour widens and no React state takes part.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { useTheme } from '@/core/theme/theme';
import { LayoutConstants } from '@/ui/layout/constants';

const SMALL = 12;
const WIDE = 24;

const Dot = ({ index, scrollX }: { index: number; scrollX: SharedValue<number> }) => {
  const { color } = useTheme();
  const { COLOR_TEXT_100: rest, COLOR_PRIMARY: active } = color;
  const look = useAnimatedStyle(() => {
    const page = scrollX.get() / LayoutConstants.WIDTH;
    // Halfway from page 0 to page 1, dots 0 and 1 are both 18 wide. The clamp holds dots further
    // off at 12, where the line would otherwise run on below it.
    const around = [index - 1, index, index + 1];
    return {
      width: interpolate(page, around, [SMALL, WIDE, SMALL], Extrapolation.CLAMP),
      backgroundColor: interpolateColor(page, around, [rest, active, rest]),
    };
  });
  return <Animated.View style={[styles.dot, look]} />;
};

/** One dot for each page; the one in view is wider, and a swipe moves the width over with the finger. */
export const Paginator = ({ count, scrollX }: { count: number; scrollX: SharedValue<number> }) => (
  <View style={styles.row}>
    {Array.from({ length: count }, (_, index) => (
      <Dot key={index} index={index} scrollX={scrollX} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { height: 3, marginHorizontal: 3, borderRadius: 6 },
});
