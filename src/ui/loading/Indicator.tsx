import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { useCycle } from './useCycle';

type Props = {
  /** Of one cycle, in seconds. */
  duration?: number;
  color?: string;
  size?: number;
};

/** Where in its cycle the mark rests when motion is to be reduced: both discs can be seen. */
const STILL = 0.7;

const ease = Easing.inOut(Easing.quad);

/** Two discs that grow and fade, the second a little after the first. */
export const Indicator = ({ duration, color: given, size }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const progress = useCycle((duration || 1.5) * 1000, STILL);
  const diameter = size || 30;

  const first = useAnimatedStyle(() => {
    const radius = ease(progress.get());
    return { opacity: 1 - radius, transform: [{ scale: radius }] };
  });
  const second = useAnimatedStyle(() => {
    const radius = ease(Math.max(0, (progress.get() - 0.4) / 0.6));
    return { opacity: 1 - 0.8 * radius, transform: [{ scale: radius }] };
  });
  const disc = {
    position: 'absolute',
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    backgroundColor: given ?? color.COLOR_PRIMARY,
  } as const;

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={value.loading_text}
      style={{ width: diameter, height: diameter }}
    >
      <Animated.View style={[disc, first]} />
      <Animated.View style={[disc, second]} />
    </View>
  );
};
