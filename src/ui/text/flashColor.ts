import { interpolateColor, type SharedValue } from 'react-native-reanimated';

export type FlashColors = {
  progress: SharedValue<number>;
  direction: SharedValue<number>;
  defaultColor: string;
  upColor: string;
  downColor: string;
};

/** The colour at this moment of the flash. */
export const getFlashColor = ({ progress, direction, defaultColor, upColor, downColor }: FlashColors) => {
  'worklet';
  const way = direction.get();
  if (way === 0) return defaultColor;
  return interpolateColor(progress.get(), [0, 1], [way > 0 ? upColor : downColor, defaultColor]);
};
