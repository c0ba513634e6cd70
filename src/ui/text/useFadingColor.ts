import { useEffect } from 'react';
import { interpolateColor, useDerivedValue, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { flashTiming } from './usePriceFlash';

export type FadingColor = { flashColor: string; restColor: string };

/** The colour of a flash that begins now and turns into the one at rest. */
export const useFadingColor = ({ flashColor, restColor }: FadingColor) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withDelay(flashTiming.hold, withTiming(1, { duration: flashTiming.fade })));
  }, [progress]);
  return useDerivedValue(() => interpolateColor(progress.get(), [0, 1], [flashColor, restColor]));
};
