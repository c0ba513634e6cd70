/*
 * Draws a sideways scrolling bar of tabs whose underline and scroll position follow the selected
 * tab. Each tab reports its measured place through onLayout into one map, kept by tab key. Once
 * the place of the selected tab is known, or changes, an effect slides the line to it and scrolls
 * the strip. Until that first measurement the line has no width and nothing scrolls.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, type ScrollViewInstance, StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import type { TopTabBarProps } from '@/ui/navigation/DetailTopTabBar';
import { Text } from '@/ui/text/Text';

/**
 * Measured within the content of the strip, not within the window, so it does not change while the
 * strip scrolls.
 */
type Place = { x: number; width: number };

const SLIDE = { duration: 200 };

/** A bar of more tabs than fit beside each other: it keeps the chosen one in the middle, and a line slides under it. */
export const CustomTab = ({ tabs }: TopTabBarProps) => {
  const { color } = useTheme();
  const { width } = useWindowDimensions();
  const strip = useRef<ScrollViewInstance>(null);
  const [places, setPlaces] = useState<Record<string, Place>>({});
  // Undefined while no tab is selected or the selected one has not been laid out; the effect then
  // leaves the line where it is.
  const selected = places[tabs.find(({ isSelected }) => isSelected)?.key ?? ''];
  const lineStart = useSharedValue(0);
  const lineWidth = useSharedValue(0);
  const line = useAnimatedStyle(() => ({ width: lineWidth.get(), transform: [{ translateX: lineStart.get() }] }));

  useEffect(() => {
    if (!selected) return;
    lineStart.set(withTiming(selected.x, SLIDE));
    lineWidth.set(withTiming(selected.width, SLIDE));
    // Puts the middle of the tab in the middle of the window: a tab at 300 that is 80 wide, in a
    // window of 400, gives 300 + (80 - 400) / 2 = 140. The first tabs would give a negative
    // offset, which is held at 0.
    strip.current?.scrollTo({ x: Math.max(0, selected.x + (selected.width - width) / 2), animated: true });
  }, [selected, width, lineStart, lineWidth]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.bar, { borderColor: color.COLOR_BORDER_100 }]}
      contentContainerStyle={styles.strip}
    >
      {tabs.map(({ key, title, isSelected, onPress }) => (
        <Pressable
          key={key}
          accessibilityRole="button"
          {...selectedState(isSelected)}
          onLayout={({ nativeEvent: { layout } }) =>
            setPlaces((former) => ({ ...former, [key]: { x: layout.x, width: layout.width } }))
          }
          onPress={onPress}
          style={styles.tab}
        >
          <Text
            fontScale={false}
            weight={isSelected ? '500' : '400'}
            style={{ color: isSelected ? color.COLOR_TEXT_500 : color.COLOR_TEXT_200 }}
          >
            {title}
          </Text>
        </Pressable>
      ))}
      <Animated.View pointerEvents="none" style={[styles.line, { backgroundColor: color.COLOR_PRIMARY }, line]} />
    </ScrollView>
  );
};

/**
 * The line lies at left 0 in the same container as the tabs, so the x of a tab, padding included,
 * serves directly as its translateX.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, height: 46, borderBottomWidth: 1 },
  strip: { minWidth: '100%', paddingHorizontal: 10 },
  tab: { height: 45, justifyContent: 'center', paddingHorizontal: 14 },
  line: { position: 'absolute', left: 0, bottom: 0, height: 2, borderRadius: 2 },
});
