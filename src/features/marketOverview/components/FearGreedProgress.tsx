import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Stop } from 'react-native-svg';

import { useTheme } from '@/core/theme/theme';
import { Rect, Svg } from '@/platform/svg';

import { fearGreedPalette } from '../fearGreed';

/** Where the market's mood stands between fear and greed. */
export const FearGreedProgress = ({ value }: { value: number }) => {
  const { color, theme } = useTheme();
  // the browser looks an id up in the whole page: one in a hidden screen would paint nothing
  const gradient = `homeFearGreed${useId()}`;
  const now = Math.min(100, Math.max(0, value));
  return (
    <View accessibilityRole="progressbar" accessibilityValue={{ min: 0, max: 100, now }} style={styles.bar}>
      <Svg width="100%" height="100%" viewBox="0 0 100 14">
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="1" y2="0">
            {fearGreedPalette(theme).map((band, index) => (
              <Stop key={band} offset={index / 4} stopColor={band} />
            ))}
          </LinearGradient>
        </Defs>
        <Rect x={4} y={4} width={92} height={6} rx={3} fill={`url(#${gradient})`} />
        <Rect
          x={2 + now * 0.92}
          y={1}
          width={4}
          height={12}
          rx={1.5}
          fill={color.COLOR_SURFACE_100}
          stroke={color.COLOR_TEXT_500}
          strokeWidth={1.5}
        />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({ bar: { width: '78%', height: 14 } });
