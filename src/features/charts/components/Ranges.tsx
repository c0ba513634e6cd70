/*
 * Draws equally wide buttons over a sliding mark. A press only calls changeIndex; the text colour,
 * the selected state and the mark all go by currentIndex, so nothing moves until the caller passes
 * a new one. Labels serve as keys and have to differ.
 */
import { useEffect } from 'react';
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Text } from '@/ui/text/Text';

type Props = {
  height: number;
  width: number;
  timeframes: readonly { label: string }[];
  currentIndex: number;
  changeIndex: (index: number) => void;
  activeTextColor?: ColorValue;
  /** There is nothing to choose a range for. */
  emptyChart?: boolean;
};

const INSET = 3;

/** The range selector below a chart. The mark moves when the caller passes the new position. */
export const Ranges = ({
  height,
  width,
  timeframes,
  currentIndex,
  changeIndex,
  activeTextColor,
  emptyChart,
}: Props) => {
  const { color } = useTheme();
  // Needs at least one timeframe to divide by. A width of 280 with 7 of them gives cells of 40.
  const cell = width / timeframes.length;
  const offset = useSharedValue(cell * currentIndex);
  // The mark is in place on the first render and slides when the position or the cell width
  // changes; with cells of 40, index 2 leads to 80.
  useEffect(() => offset.set(withTiming(cell * currentIndex, { duration: 200 })), [offset, cell, currentIndex]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  // Brings the touch area to a height of 44: a track of 28 gets 8 above and 8 below, one of 44 or
  // more gets nothing.
  const hitSlop = { top: Math.max(0, (44 - height) / 2), bottom: Math.max(0, (44 - height) / 2) };
  return (
    <View style={[styles.track, { width, height, backgroundColor: color.COLOR_SURFACE_200 }, emptyChart && styles.off]}>
      <Animated.View
        style={[styles.mark, { width: cell - 2 * INSET, backgroundColor: color.COLOR_SURFACE_100 }, slide]}
      />
      {timeframes.map(({ label }, index) => (
        <Pressable
          key={label}
          accessibilityRole="button"
          accessibilityLabel={label}
          {...selectedState(index === currentIndex)}
          onPress={() => changeIndex(index)}
          hitSlop={hitSlop}
          style={styles.cell}
        >
          <Text
            size={12}
            style={{ color: index === currentIndex ? (activeTextColor ?? color.COLOR_PRIMARY) : color.COLOR_TEXT_300 }}
          >
            {label}
          </Text>
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  track: { flexDirection: 'row', borderRadius: 6 },
  off: { opacity: 0.5, pointerEvents: 'none' },
  mark: { position: 'absolute', top: INSET, bottom: INSET, left: INSET, borderRadius: 6 },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
