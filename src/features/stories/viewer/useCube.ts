import { useEffect, useState } from 'react';
import { useCompetingGestures, useLongPressGesture, usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import { Easing, useReducedMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const HOLD_DELAY_MS = 300;
const TAP_SLOP = 10;
/** Points a second: a faster finger turns the cube however short its way. */
const FLING = 500;

type Options = {
  width: number;
  count: number;
  /** The side that faces the reader. */
  active: number;
  onTurn: (group: number) => void;
  onStep: (by: 1 | -1) => void;
};

/** The cube turns with the finger; a tap steps, and a finger that rests on it holds the story. */
export const useCube = ({ width, count, active, onTurn, onStep }: Options) => {
  const isStill = useReducedMotion();
  const [isHeld, setIsHeld] = useState(false);
  const offset = useSharedValue(active);
  const start = useSharedValue(active);

  useEffect(() => {
    offset.set(isStill ? active : withTiming(active, { duration: 300, easing: Easing.out(Easing.quad) }));
  }, [offset, active, isStill]);

  const swipe = usePanGesture({
    activeOffsetX: [-TAP_SLOP, TAP_SLOP],
    onActivate: () => {
      'worklet';
      start.set(Math.round(offset.get()));
      scheduleOnRN(setIsHeld, true);
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      offset.set(Math.min(count - 1, Math.max(0, start.get() - translationX / width)));
    },
    onDeactivate: ({ translationX, velocityX }) => {
      'worklet';
      const isFling = Math.abs(velocityX) > FLING && Math.sign(velocityX) === Math.sign(translationX);
      const isFar = Math.abs(translationX) > width / 3;
      const turned = isFling || isFar ? -Math.sign(translationX) : 0;
      const target = Math.min(count - 1, Math.max(0, start.get() + turned));
      offset.set(withTiming(target, { duration: 250, easing: Easing.out(Easing.quad) }));
      scheduleOnRN(onTurn, target);
    },
    onFinalize: () => {
      'worklet';
      scheduleOnRN(setIsHeld, false);
    },
  });
  const hold = useLongPressGesture({
    minDuration: HOLD_DELAY_MS,
    maxDistance: TAP_SLOP,
    onActivate: () => {
      'worklet';
      scheduleOnRN(setIsHeld, true);
    },
    onFinalize: () => {
      'worklet';
      scheduleOnRN(setIsHeld, false);
    },
  });
  const tap = useTapGesture({
    maxDuration: HOLD_DELAY_MS,
    maxDistance: TAP_SLOP,
    onActivate: ({ x }) => {
      'worklet';
      scheduleOnRN(onStep, x >= width / 2 ? 1 : -1);
    },
  });

  return { offset, isHeld, gesture: useCompetingGestures(swipe, hold, tap) };
};
