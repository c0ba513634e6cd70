import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { ChartPath } from '../models';
import { MinMax, type MinMaxProps } from './MinMax';

/** How long a line takes to appear from left to right. */
export const REVEAL_MS = 500;

type Props = Omit<MinMaxProps, 'min_max' | 'other' | 'is_min'> & { line: ChartPath };

/** Names the highest and the lowest point, once the line has got that far. */
export const ChartMarks = ({ line: { maxObj, minObj }, ...props }: Props) => (
  <Animated.View entering={FadeIn.delay(REVEAL_MS / 2).duration(REVEAL_MS / 2)} style={styles.marks}>
    {maxObj && <MinMax {...props} min_max={maxObj} other={minObj} is_min={false} />}
    {minObj && minObj !== maxObj && <MinMax {...props} min_max={minObj} other={maxObj} is_min />}
  </Animated.View>
);

const styles = StyleSheet.create({ marks: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
