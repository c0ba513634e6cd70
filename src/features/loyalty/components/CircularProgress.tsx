/*
 * Draws a pale full circle, an arc over it and an icon in the middle. The arc is one long dash
 * that is pushed out of sight by an offset, and a shared value moves that offset from progress to
 * progress.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  createAnimatedComponent,
  Easing,
  useAnimatedProps,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';

const Arc = createAnimatedComponent(Circle);

type Props = {
  /** From 0 to 1. */
  progress: number;
  size: number;
  strokeWidth: number;
};

/** A ring that fills from its top. */
export const CircularProgress = ({ progress, size, strokeWidth }: Props) => {
  const { color } = useTheme();
  const isStill = useReducedMotion();
  // A stroke lies half outside its path: with size 48 and strokeWidth 4 the radius is 22, and the
  // outer edge ends at 24.
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const drawn = useSharedValue(isStill ? progress : 0);

  // A later change runs on from where the arc stands. With reduced motion it jumps there at once.
  useEffect(() => {
    drawn.set(isStill ? progress : withTiming(progress, { duration: 500, easing: Easing.out(Easing.ease) }));
  }, [drawn, isStill, progress]);
  // With a radius of 22 the length is about 138; a progress of 0.25 gives an offset of about 104,
  // which leaves a quarter in sight.
  const arc = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - drawn.get()) }));

  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };
  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <Svg width={size} height={size} style={[StyleSheet.absoluteFill, styles.fromTop]}>
        <Circle {...circle} stroke={color.COLOR_BORDER_200} />
        <Arc
          {...circle}
          stroke={color.COLOR_PRIMARY}
          strokeLinecap="round"
          strokeDasharray={[length + 1, length]}
          animatedProps={arc}
        />
      </Svg>
      <Icons.Loyalty width={22} height={22} stroke={color.COLOR_TEXT_500} />
    </View>
  );
};

/**
 * A circle's path begins at its right, so a quarter turn back puts the start at the top.
 */
const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  fromTop: { transform: [{ rotate: '-90deg' }] },
});
