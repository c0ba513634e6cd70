import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useFontSizeSetting } from '@/core/settings/appSettings';
import { useTheme } from '@/core/theme/theme';
import { getFontSizeIndex } from '@/core/utils/text';

const WIDTH = 115;
const THUMB = 22;
const STEP = (WIDTH - THUMB) / 2;
/** The thumb moves at once; the texts of the whole app follow when it has arrived. */
const APPLY_DELAY = 100;

const stops = [1, 2, 3];
const sizes: Record<number, string> = { 1: 'small', 2: 'default', 3: 'large' };
/** The smallest size stands at the right. */
const getLeft = (stop: number) => (3 - stop) * STEP;
const keySteps: Record<string, number> = { ArrowLeft: 1, ArrowUp: 1, ArrowRight: -1, ArrowDown: -1 };

export const FontSizeSlider = () => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { defaultFontSize, setDefaultFontSize } = useFontSizeSetting();
  const [position, setPosition] = useState(() => getFontSizeIndex(defaultFontSize));

  const moveTo = (stop: number) => {
    if (stop === position || !sizes[stop]) return;
    setPosition(stop);
    setTimeout(() => setDefaultFontSize(sizes[stop] ?? 'default'), APPLY_DELAY);
  };
  const followFinger = ({ nativeEvent }: GestureResponderEvent) => {
    const steps = Math.round((nativeEvent.locationX - THUMB / 2) / STEP);
    moveTo(3 - Math.min(2, Math.max(0, steps)));
  };
  const names = [value.menu_font_size_small, value.menu_font_size_medium, value.menu_font_size_large];

  return (
    <View
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      accessibilityLabel={value.menu_font_size}
      aria-valuemin={1}
      aria-valuemax={3}
      aria-valuenow={position}
      aria-valuetext={names[position - 1]}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => moveTo(position + (nativeEvent.actionName === 'increment' ? 1 : -1))}
      onKeyDown={({ nativeEvent }) => moveTo(position + (keySteps[nativeEvent.key] ?? 0))}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={followFinger}
      onResponderMove={followFinger}
      style={styles.touchArea}
    >
      <View style={[styles.track, { backgroundColor: color.COLOR_BORDER_200 }]} />
      {stops.map((stop) => (
        <View
          key={stop}
          style={[styles.stop, { left: getLeft(stop) + THUMB / 2 - 3, backgroundColor: color.COLOR_TEXT_100 }]}
        />
      ))}
      <View
        style={[
          styles.thumb,
          { left: getLeft(position), backgroundColor: color.COLOR_PRIMARY, borderColor: color.COLOR_SURFACE_100 },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  touchArea: { width: WIDTH, height: 44, justifyContent: 'center' },
  track: { height: 4, borderRadius: 2, marginHorizontal: THUMB / 2, pointerEvents: 'none' },
  stop: { position: 'absolute', width: 6, height: 6, borderRadius: 3, pointerEvents: 'none' },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 3,
    pointerEvents: 'none',
  },
});
