import { createAnimatedComponent, useAnimatedProps } from 'react-native-reanimated';
import type { SvgProps } from 'react-native-svg';

import { TomanSymbol } from './TomanSymbol';
import { type FadingColor, useFadingColor } from './useFadingColor';

const AnimatedSymbol = createAnimatedComponent(TomanSymbol);

type Props = Omit<SvgProps, 'color'> & { size: number; fading: FadingColor };

/** The Toman sign that flashes with its amount. */
export const AnimatedTomanSymbol = ({ size, fading, ...props }: Props) => {
  const color = useFadingColor(fading);
  const animatedProps = useAnimatedProps(() => ({ color: color.get() }));
  return (
    <AnimatedSymbol {...props} width={size} height={size} color={fading.flashColor} animatedProps={animatedProps} />
  );
};
