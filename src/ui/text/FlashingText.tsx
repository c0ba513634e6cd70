import type { TextProps } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { type FlashColors, getFlashColor } from './flashColor';

/** A text in the colours of a flash that is under way. */
export const FlashingText = ({ colors, style, ...props }: TextProps & { colors: FlashColors }) => {
  const flashStyle = useAnimatedStyle(() => ({ color: getFlashColor(colors) }));
  return <Animated.Text {...props} style={[style, flashStyle]} />;
};
