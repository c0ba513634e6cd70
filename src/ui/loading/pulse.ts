import { AccessibilityInfo } from 'react-native';
import { cancelAnimation, Easing, makeMutable, withRepeat, withTiming } from 'react-native-reanimated';

const LOW = 0.3;
const HIGH = 0.7;
export const STILL = 0.5;

/** The one opacity that all skeletons on screen share, so that they pulse together at the cost of one animation. */
export const pulseOpacity = makeMutable(LOW);

let users = 0;
let pulsing = false;
let reduceMotion = false;
let listening = false;

const stop = () => {
  cancelAnimation(pulseOpacity);
  pulsing = false;
};

const start = () => {
  if (pulsing || reduceMotion) return;
  pulsing = true;
  pulseOpacity.set(LOW);
  pulseOpacity.set(withRepeat(withTiming(HIGH, { duration: 1000, easing: Easing.inOut(Easing.quad) }), -1, true));
};

const applyReduceMotion = (on: boolean) => {
  reduceMotion = on;
  if (on) {
    stop();
    pulseOpacity.set(STILL);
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
