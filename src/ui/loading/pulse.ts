import { AccessibilityInfo, Animated, Easing } from 'react-native';

import { hasNativeDriver } from '@/platform/nativeDriver';

const LOW = 0.3;
const HIGH = 0.7;
export const STILL = 0.5;

/** The one opacity that all skeletons on screen share, so that they pulse together at the cost of one animation. */
export const pulseOpacity = new Animated.Value(LOW);

let users = 0;
let loop: Animated.CompositeAnimation | undefined;
let reduceMotion = false;
let listening = false;

const half = (toValue: number) =>
  Animated.timing(pulseOpacity, {
    toValue,
    duration: 1000,
    easing: Easing.inOut((t) => t * t),
    useNativeDriver: hasNativeDriver,
  });

const stop = () => {
  loop?.stop();
  loop = undefined;
};

const start = () => {
  if (loop || reduceMotion) return;
  pulseOpacity.setValue(LOW);
  loop = Animated.loop(Animated.sequence([half(HIGH), half(LOW)]));
  loop.start();
};

const applyReduceMotion = (on: boolean) => {
  reduceMotion = on;
  if (on) {
    stop();
    pulseOpacity.setValue(STILL);
  } else if (users > 0) {
    start();
  }
};

const listen = () => {
  if (listening) return;
  listening = true;
  AccessibilityInfo.isReduceMotionEnabled().then(applyReduceMotion, () => {});
  AccessibilityInfo.addEventListener('reduceMotionChanged', applyReduceMotion);
};

/** Keeps the pulse going until the returned function is called. */
export const joinPulse = () => {
  listen();
  users += 1;
  if (users === 1) start();
  return () => {
    users -= 1;
    if (users === 0) stop();
  };
};
