import LottieView, { type AnimationObject } from 'lottie-react-native';

import type { LottieProps } from './Lottie.types';

export const Lottie = ({ animation, size }: LottieProps) => (
  <LottieView source={animation as AnimationObject} autoPlay loop style={{ width: size, height: size }} />
);
