import { createAnimatedComponent, useAnimatedProps } from 'react-native-reanimated';
import type { SvgProps } from 'react-native-svg';

import { type FlashColors, getFlashColor } from './flashColor';
import { TomanSymbol } from './TomanSymbol';

const AnimatedSymbol = createAnimatedComponent(TomanSymbol);

type Props = FlashColors & Omit<SvgProps, 'color'> & { size: number };

/** The Toman sign that flashes with its amount. */
export const AnimatedTomanSymbol = ({
  size,
  progress,
  direction,
  defaultColor,
  upColor,
  downColor,
  ...props
}: Props) => {
  const animatedProps = useAnimatedProps(() => ({
    color: getFlashColor({ progress, direction, defaultColor, upColor, downColor }),
  }));
  return <AnimatedSymbol {...props} width={size} height={size} color={defaultColor} animatedProps={animatedProps} />;
};
