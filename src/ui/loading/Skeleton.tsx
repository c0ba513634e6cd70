import { createContext, type ReactNode, use, useEffect } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useTheme } from '@/core/theme/theme';

import { joinPulse, pulseOpacity, STILL } from './pulse';

const PausedContext = createContext(false);

/** Pauses the skeletons inside, for instance those of a page that is out of view. */
export const SkeletonGroup = ({ paused, children }: { paused?: boolean; children: ReactNode }) => {
  const around = use(PausedContext);
  return <PausedContext value={paused ?? around}>{children}</PausedContext>;
};

type Props = {
  width?: DimensionValue;
  height?: number;
  borderRadius?: number;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Stands in for a text, a figure or a picture while it loads. */
export const Skeleton = ({ width = '100%', height = 20, borderRadius = 4, backgroundColor, style }: Props) => {
  const { color } = useTheme();
  const paused = use(PausedContext);

  const pulse = useAnimatedStyle(() => ({ opacity: paused ? STILL : pulseOpacity.get() }));

  useEffect(() => (paused ? undefined : joinPulse()), [paused]);

  return (
    <Animated.View
      style={[
        {
          width,
          maxWidth: '100%',
          height,
          borderRadius,
          backgroundColor: backgroundColor ?? color.COLOR_SKELETON,
        },
        pulse,
        style,
      ]}
    />
  );
};
