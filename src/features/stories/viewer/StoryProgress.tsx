import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { soodColor } from '@/core/theme/colors';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';

type LineProps = { state: 'before' | 'current' | 'after'; progress?: SharedValue<number> };

const StoryPaginatorLine = ({ state, progress }: LineProps) => {
  const { color } = useTheme();
  const fill = useAnimatedStyle(() => {
    if (state === 'current') return { transform: [{ scaleX: progress?.get() ?? 0 }] };
    return { transform: [{ scaleX: state === 'before' ? 1 : 0 }] };
  });
  return (
    <View style={[styles.track, { backgroundColor: color.COLOR_TEXT_ON }]}>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
};

type Props = {
  count: number;
  current: number;
  /** Of the current story, while it runs. */
  progress?: SharedValue<number>;
};

/** A line for each story of a group; the current one fills as it runs. */
export const StoryProgress = ({ count, current, progress }: Props) => {
  const { color } = useTheme();
  const shade = (opacity: number) => colorToHexWithOpacity(color.COLOR_SHADOW, opacity);
  const getState = (index: number) => {
    if (index === current) return 'current';
    return index < current ? 'before' : 'after';
  };
  return (
    <LinearGradient colors={[shade(0.5), shade(0)]} style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <StoryPaginatorLine key={index} state={getState(index)} progress={progress} />
      ))}
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, left: 0, right: 0, height: 100, flexDirection: 'row', gap: 4, padding: 12 },
  track: { flex: 1, height: 2, borderRadius: 1, overflow: 'hidden' },
  fill: { height: '100%', backgroundColor: soodColor, transformOrigin: 'left' },
});
