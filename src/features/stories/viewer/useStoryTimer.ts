import { useEffect, useEffectEvent } from 'react';
import { cancelAnimation, Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const STORY_DURATION_MS = 5000;

type Options = {
  /** Another one begins anew. */
  storyKey: string;
  isRunning: boolean;
  onEnd: () => void;
};

/** How much of the story has passed, from 0 to 1. It stands still whenever it does not run. */
export const useStoryTimer = ({ storyKey, isRunning, onEnd }: Options) => {
  const progress = useSharedValue(0);
  const begunKey = useSharedValue('');
  // a report of the end may arrive when another story is open
  const end = useEffectEvent((endedKey: string) => {
    if (endedKey === storyKey) onEnd();
  });

  useEffect(() => {
    if (begunKey.get() !== storyKey) progress.set(0);
    begunKey.set(storyKey);
    if (!isRunning) return undefined;
    const tellEnd = () => end(storyKey);
    const duration = (1 - progress.get()) * STORY_DURATION_MS;
    progress.set(
      // a clock: where nothing is to move, it would be over at once
      withTiming(1, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never }, (isFinished) => {
        'worklet';
        if (isFinished) scheduleOnRN(tellEnd);
      }),
    );
    return () => cancelAnimation(progress);
  }, [progress, begunKey, storyKey, isRunning]);

  return progress;
};
