import type { AnimationObject } from 'lottie-react-native';

export type Animation = AnimationObject;

export type LottieProps = { animation: Animation; size: number };
