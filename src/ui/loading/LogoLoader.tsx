import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { useTranlator } from '@/core/language/language';

import { sampleLogoLoaderFrame } from './keyframes';
import { LOGO_LOADER_DOTS, type LogoLoaderDot } from './logoMotion';
import { useCycle } from './useCycle';

const LOGO_LOADER_DURATION_MS = 1800;
const LOGO_LOADER_BRAND_COLOR = '#1AA089';
const LOGO_LOADER_VIEWBOX = [-1, -1, 42, 42] as const;
const DOT_MARGIN = 0.25;

type DotProps = { dot: LogoLoaderDot; unit: number; color: string; progress: SharedValue<number> };

const Dot = ({ dot, unit, color, progress }: DotProps) => {
  const x = dot.box[0] - DOT_MARGIN;
  const y = dot.box[1] - DOT_MARGIN;
  const width = dot.box[2] + 2 * DOT_MARGIN;
  const height = dot.box[3] + 2 * DOT_MARGIN;
  const { frames } = dot;
  const motion = useAnimatedStyle(() => {
    const pose = sampleLogoLoaderFrame(frames, progress.get());
    return {
      opacity: pose.o,
      transform: [{ translateX: pose.x * unit }, { translateY: pose.y * unit }, { scale: pose.s }],
    };
  });
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          left: (x - LOGO_LOADER_VIEWBOX[0]) * unit,
          top: (y - LOGO_LOADER_VIEWBOX[1]) * unit,
          width: width * unit,
          height: height * unit,
        },
        motion,
      ]}
    >
      <Svg width={width * unit} height={height * unit} viewBox={`${x} ${y} ${width} ${height}`}>
        <Path d={dot.d} fill={color} />
      </Svg>
    </Animated.View>
  );
};

type Props = {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
};

/** The moving logo mark: the app's sign of work in progress. */
export const LogoLoader = ({
  size = 40,
  color = LOGO_LOADER_BRAND_COLOR,
  style,
  accessibilityLabel,
  testID = 'logo-loader',
}: Props) => {
  const { value } = useTranlator();
  const progress = useCycle(LOGO_LOADER_DURATION_MS);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel ?? value.loading_text}
      testID={testID}
      style={[{ width: size, height: size }, style]}
    >
      {LOGO_LOADER_DOTS.map((dot) => (
        <Dot key={dot.d} dot={dot} unit={size / LOGO_LOADER_VIEWBOX[2]} color={color} progress={progress} />
      ))}
    </View>
  );
};
