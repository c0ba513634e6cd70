import type { TextProps } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { type FadingColor, useFadingColor } from './useFadingColor';

/** A text in the colour of a flash that fades. */
export const FlashingText = ({ fading, style, ...props }: TextProps & { fading: FadingColor }) => {
  const color = useFadingColor(fading);
  const flashStyle = useAnimatedStyle(() => ({ color: color.get() }));
  return <Animated.Text {...props} style={[style, flashStyle]} />;
};
