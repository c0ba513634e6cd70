import LottieView from 'lottie-react-native';

import type { LottieProps } from './Lottie.types';

export const Lottie = ({ animation, size }: LottieProps) => (
  <LottieView source={animation} autoPlay loop style={{ width: size, height: size }} />
);
