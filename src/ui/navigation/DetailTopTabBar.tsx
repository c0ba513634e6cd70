/*
 * Draws tabs of equal width and slides a line under the selected one. The bar holds no selection
 * itself: a press calls the tab's `onPress`, and the line follows once the caller passes new
 * flags. Its position is a shared value that an effect animates and the style reads, so sliding
 * needs no new render.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { LayoutConstants } from '@/ui/layout/constants';
import { Skeleton } from '@/ui/loading/Skeleton';
import { keepSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

/** What a bar of tabs draws, from left to right. */
export type TopTabBarProps = {
  /**
   * An empty `title` shows a skeleton until the text is there. One tab is expected to be selected,
   * because the line's place is that tab's index times the tab width.
   */
  tabs: { key: string; title: string; isSelected: boolean; onPress: () => void }[];
};

/**
 * Serves as the bar's padding, the line's left edge and a part of the width below, which must
 * agree for the line to meet its tab.
 */
const SIDE = 15;

/** The text tabs over the pages of a coin, an exchange or a gold platform, with a line under the one in view. */
export const TopTab = ({ tabs }: TopTabBarProps) => {
  const { color } = useTheme();
  const { width } = useWindowDimensions();
  // With a width of 390 and three tabs this is (390 - 30) / 3 = 120, so the line of the third tab
  // is moved by 240.
  const lineWidth = (width - 2 * SIDE) / tabs.length;
  const selected = tabs.findIndex(({ isSelected }) => isSelected);
  // Starts under the selected tab, so the line doesn't slide in from the left at first.
  const offset = useSharedValue(selected * lineWidth);
  // on narrow phones there is no room for larger texts, nor for four long ones
  const isTight = tabs.length > 3 && tabs.some(({ title }) => title.length > 10);
  // Four tabs with a title of 11 characters get 12; with titles of at most 10 they keep 14.
  const size = keepSize(isTight ? 12 : 14, useFontStep());

  // Also runs when the window's width or the number of tabs changes, since both move the place of
  // a tab.
  useEffect(() => {
    offset.set(withTiming(selected * lineWidth, { duration: 250 }));
  }, [lineWidth, offset, selected]);
  const line = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <View
      accessibilityRole="tablist"
      style={[styles.bar, { width, borderColor: color.COLOR_BORDER_200, backgroundColor: color.COLOR_SURFACE_100 }]}
    >
      {tabs.map(({ key, title, isSelected, onPress }) => (
        <Pressable
          key={key}
          accessibilityRole="button"
          {...selectedState(isSelected)}
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={onPress}
          style={styles.tab}
        >
          {title ? (
            <Text
              fontScale={false}
              size={size}
              numberOfLines={1}
              style={{ color: isSelected ? color.COLOR_TEXT_500 : color.COLOR_TEXT_200 }}
            >
              {title}
            </Text>
          ) : (
            <Skeleton width={50} height={11} borderRadius={20} />
          )}
        </Pressable>
      ))}
      <Animated.View
        pointerEvents="none"
        style={[styles.line, { width: lineWidth, backgroundColor: color.COLOR_PRIMARY }, line]}
      />
    </View>
  );
};

/**
 * The line lies 2 below the inner edge and is 2 high, so it covers the bar's bottom border.
 */
const styles = StyleSheet.create({
  bar: {
    height: LayoutConstants.TOP_TAB_BAR_HEIGHT_COIN_DETAIL,
    flexDirection: 'row',
    paddingHorizontal: SIDE,
    borderBottomWidth: 2,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', left: SIDE, bottom: -2, height: 2 },
});
