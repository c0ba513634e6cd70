import { type ColorValue, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { heightPercentageToDP } from '../layout/constants';
import { getFontFamily } from '../text/fontFamily';

type Props = {
  label: string;
  index: number;
  currentIndex: SharedValue<number>;
  activeColor: ColorValue;
  inactiveColor: ColorValue;
};

export const SegmentLabel = ({ label, index, currentIndex, activeColor, inactiveColor }: Props) => {
  const colorStyle = useAnimatedStyle(() => ({
    color: currentIndex.get() === index ? activeColor : inactiveColor,
  }));
  return (
    <Animated.Text allowFontScaling={false} numberOfLines={1} style={[styles.label, colorStyle]}>
      {label}
    </Animated.Text>
  );
};

/** Low screens would get letters too small to read, and tall ones letters too large for their slots. */
const [SMALLEST, LARGEST] = [12, 14];

const styles = StyleSheet.create({
  label: {
    fontFamily: getFontFamily(),
    fontSize: Math.min(LARGEST, Math.max(SMALLEST, heightPercentageToDP(1.5))),
    textAlign: 'center',
  },
});
