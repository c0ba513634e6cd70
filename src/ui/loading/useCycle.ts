import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** A value that runs from 0 to 1 over and over, in `duration` milliseconds. It rests at `still` with reduced motion. */
export const useCycle = (duration: number, still = 0) => {
  const reduceMotion = useReducedMotion();
  const progress = useSharedValue(reduceMotion ? still : 0);

  useEffect(() => {
    if (reduceMotion) return undefined;
    progress.set(0);
    progress.set(withRepeat(withTiming(1, { duration, easing: Easing.linear }), -1));
    return () => cancelAnimation(progress);
  }, [duration, progress, reduceMotion]);

  return progress;
};
