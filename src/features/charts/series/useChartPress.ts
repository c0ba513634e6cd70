import { useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { resolveHeaderPointIndex } from './cursor';

const NO_FINGER = -1;

/** The finger on a chart. Both values live on the UI thread. */
export type ChartPress = { x: SharedValue<number>; gestureActive: SharedValue<boolean> };

/** Follows the finger from the first touch on; a finger that moves up or down scrolls the page instead. */
export const useChartPress = () => {
  const x = useSharedValue(0);
  const gestureActive = useSharedValue(false);
  const gesture = usePanGesture({
    activeOffsetX: [-4, 4],
    failOffsetY: [-10, 10],
    // @ts-expect-error a browser scrolls the page under the finger by it; the types leave it out
    touchAction: 'pan-y',
    onBegin: (event) => {
      'worklet';
      x.set(event.x);
      gestureActive.set(true);
    },
    onUpdate: (event) => {
      'worklet';
      x.set(event.x);
    },
    onFinalize: () => {
      'worklet';
      gestureActive.set(false);
    },
  });
  return { press: { x, gestureActive }, gesture };
};

/** The point under the finger, none while there is no finger. Only a change of point reaches the script thread. */
export const useTouchedPoint = <Point extends { x: number }>(
  { x, gestureActive }: ChartPress,
  points: readonly Point[],
): Point | undefined => {
  const [index, setIndex] = useState(NO_FINGER);
  const positions = points.map((point) => point.x);
  useAnimatedReaction(
    () => (gestureActive.get() ? resolveHeaderPointIndex(positions, x.get()) : NO_FINGER),
    (current, previous) => {
      if (current !== previous) scheduleOnRN(setIndex, current);
    },
  );
  return points[Math.min(index, points.length - 1)];
};
