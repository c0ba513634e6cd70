import { useEffect } from 'react';
import { interpolateColor, useDerivedValue, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { flashTiming, type PriceFlash } from './usePriceFlash';

export type FadingColor = { flash: PriceFlash; flashColor: string; restColor: string };

/** The colour of a flash, which turns into the one at rest. */
export const useFadingColor = ({ flash, flashColor, restColor }: FadingColor) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(0);
    progress.set(withDelay(flashTiming.hold, withTiming(1, { duration: flashTiming.fade })));
  }, [flash, progress]);
  return useDerivedValue(() => interpolateColor(progress.get(), [0, 1], [flashColor, restColor]));
};
