/*
 * A slider with three stops for the font size of the app. Touches, arrow keys and accessibility
 * actions all end in moveTo, which moves the thumb through local state and passes the size to the
 * app's setting a little later. Sizes are numbered 1 to 3 whatever the language; only their places
 * on the track are mirrored.
 */
import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useFontSizeSetting } from '@/core/settings/appSettings';
import { useTheme } from '@/core/theme/theme';
import { getFontSizeIndex } from '@/core/utils/text';

const WIDTH = 115;
const THUMB = 22;
/**
 * The distance between stops, (115 - 22) / 2 = 46.5. The thumb's left edge is thus at 0, 46.5 or
 * 93, and at the last stop its right edge meets the track's end.
 */
const STEP = (WIDTH - THUMB) / 2;
/** The thumb moves at once; the texts of the whole app follow when it has arrived. */
const APPLY_DELAY = 100;

/** From left to right: they grow in the direction of reading. */
const stops = { fa: [3, 2, 1], en: [1, 2, 3] };
/**
 * Also the test for a valid stop: moveTo ignores numbers that have no entry here, such as 0 and 4.
 */
const sizes: Record<number, string> = { 1: 'small', 2: 'default', 3: 'large' };

export const FontSizeSlider = () => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { defaultFontSize, setDefaultFontSize } = useFontSizeSetting();
  // Read from the setting at mount only; from then on the slider leads and the setting follows.
  const [position, setPosition] = useState(() => getFontSizeIndex(defaultFontSize));

  const track = stops[language];
  const place = track.indexOf(position);

  // An undefined stop falls back to the current position and so does nothing. Keys without a
  // meaning and steps past either end of the track rely on this.
  const moveTo = (stop = position) => {
    if (stop === position || !sizes[stop]) return;
    setPosition(stop);
    // Earlier timers aren't cleared, but with equal delays they fire in order, so the last move
    // stands.
    setTimeout(() => setDefaultFontSize(sizes[stop] ?? 'default'), APPLY_DELAY);
  };
  const followFinger = ({ nativeEvent }: GestureResponderEvent) => {
    // Measured from the thumb's centre: a touch at 60 gives (60 - 11) / 46.5 ≈ 1.05, hence the
    // middle stop. Touches beyond the ends are clamped to the outer stops.
    const steps = Math.round((nativeEvent.locationX - THUMB / 2) / STEP);
    moveTo(track[Math.min(2, Math.max(0, steps))]);
  };
  // Left and right follow the screen, up and down the size: from the middle in Farsi, ArrowLeft
  // leads to 3, ArrowDown to 1.
  const keyStops: Record<string, number | undefined> = {
    ArrowLeft: track[place - 1],
    ArrowRight: track[place + 1],
    ArrowUp: position + 1,
    ArrowDown: position - 1,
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
      onKeyDown={({ nativeEvent }) => moveTo(keyStops[nativeEvent.key])}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={followFinger}
      onResponderMove={followFinger}
      style={styles.touchArea}
    >
      <View style={[styles.track, { backgroundColor: color.COLOR_BORDER_200 }]} />
      {track.map((stop, index) => (
        <View
          key={stop}
          style={[styles.stop, { left: index * STEP + THUMB / 2 - 3, backgroundColor: color.COLOR_TEXT_100 }]}
        />
      ))}
      <View
        style={[
          styles.thumb,
          { left: place * STEP, backgroundColor: color.COLOR_PRIMARY, borderColor: color.COLOR_SURFACE_100 },
        ]}
      />
    </View>
  );
};

/**
 * The drawn parts take no touches, so locationX is counted from the touch area and not from the
 * thumb or a dot.
 */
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
