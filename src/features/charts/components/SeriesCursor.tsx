/*
 * Moves a dot along one line through a chain of derived values: y is interpolated at the finger's
 * x, and opacity and place follow from y.
 */
import { Circle, Group } from '@shopify/react-native-skia';
import { useDerivedValue } from 'react-native-reanimated';

import type { ChartPath } from '../models';
import { interpolateCursor } from '../series/cursor';
import type { ChartPress } from '../series/useChartPress';

type Props = { points: ChartPath['points']; color: string; press: ChartPress };

/** The dot on a line at the finger. It moves without the script thread. */
export const SeriesCursor = ({ points, color, press: { x, gestureActive } }: Props) => {
  const line = { x: points.map((point) => point.x), y: points.map((point) => point.y) };
  // null stands for no dot: the opacity becomes 0, so the 0 that replaces it in translateY is
  // never seen.
  const y = useDerivedValue(() => (gestureActive.get() ? interpolateCursor(line, x.get()) : null));
  const opacity = useDerivedValue(() => (y.get() === null ? 0 : 1));
  const transform = useDerivedValue(() => [{ translateX: x.get() }, { translateY: y.get() ?? 0 }]);
  return (
    <Group transform={transform} opacity={opacity}>
      <Circle r={18} color={color} opacity={0.15} />
      <Circle r={5} color={color} />
    </Group>
  );
};
