/*
 * Draws the floating tab bar, with a promotion above it if there is one, and turns a chosen tab
 * into navigation. useTabScrub follows presses and drags over the row and calls selectTab when a
 * tab is chosen; it hands back the gesture, the indicator's style and the index to highlight.
 * selectTab emits the press event, dispatches unless a listener prevented it, and returns the
 * index that is focused from then on. The row reports its width to the hook, without which the
 * indicator stays hidden.
 */
import { type BottomTabBarProps, TabBarLayoutCallbackContext } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import {
  STICKY_BANNER_HEIGHT,
  type StickyBanner,
  StickyBottomBanner,
  useStickyBannerVisibility,
} from '@/features/promotion';
import { ownLayer } from '@/platform/ownLayer';
import { LayoutConstants } from '@/ui/layout/constants';

import { TabBarItem } from './TabBarItem';
import { useTabScrub } from './useTabScrub';

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'> & { banner?: StickyBanner | null };

/** On a wide row few tabs stay together in the middle. */
const WIDEST_TAB = 100;

/**
 * These are opacities, not colours: shadow applies to COLOR_SHADOW, border and the two stops of
 * shine to COLOR_TEXT_ON.
 */
const looks = {
  light: { shadow: 0.12, border: 0.8, shine: [0.44, 0.03] },
  dark: { shadow: 0.28, border: 0.14, shine: [0.06, 0] },
} as const;

/** The tabs in a capsule that floats over the screens, and above it the promotion of the day. */
export const CustomTabBar = ({ state, navigation, banner }: Props) => {
  const { color, theme } = useTheme();
  // The capsule keeps at least 12 from either side: an inset of 0 gives 12, an inset of 44 gives
  // 44.
  const { left, right } = useSafeAreaInsets();
  const promotion = useStickyBannerVisibility(banner);
  // Receives the measured layout of the whole bar, promotion included. The context may hold no
  // callback, hence the optional call.
  const tellLayout = use(TabBarLayoutCallbackContext);
  // The number of routes also limits the capsule: five tabs make it at most 500 wide, and on a
  // wider screen it stands centred.
  const { routes, index: focusedIndex } = state;

  const selectTab = (index: number) => {
    const route = routes[index];
    // The hook places the indicator by the returned index, so a choice that leads nowhere must
    // answer with the tab that keeps the focus.
    if (!route) return focusedIndex;
    // Emitted before any navigation, so that a listener can still prevent it, and for the focused
    // tab too, so that its screen can react to a second press.
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (defaultPrevented) return focusedIndex;
    if (index !== focusedIndex) {
      const { name, params } = route;
      // merge lays the route's params over those the screen already has. The target ties the
      // action to this navigator's state, so that no other navigator handles it.
      navigation.dispatch({ ...CommonActions.navigate(name, params, { merge: true }), target: state.key });
    }
    // The navigator has not rendered yet, and focusedIndex in this closure is still the old one;
    // the caller needs the new index at once.
    return index;
  };
  const { gesture, press, pressIn, setRowWidth, highlightedIndex, indicatorStyle } = useTabScrub({
    count: routes.length,
    focusedIndex,
    selectTab,
    // Announces the hold to the tab's listeners and selects nothing; the selection waits until the
    // finger lifts.
    onHold: (index) => navigation.emit({ type: 'tabLongPress', target: routes[index]?.key }),
  });

  // The root gets this height and a negative top margin of the same size. The two cancel out in
  // the layout, so the screens keep their full height and the bar lies over their lower end.
  const height = LayoutConstants.tabbarHeight + (promotion.visible ? STICKY_BANNER_HEIGHT : 0);
  const { shadow, border, shine } = looks[theme];
  const light = (opacity: number) => colorToHexWithOpacity(color.COLOR_TEXT_ON, opacity);
  // Behind the capsule the fade runs from transparent to full at 60 percent of the area's height.
  // Under a visible promotion both stops are opaque, so that no row shows up again between the
  // banner and the capsule.
  const ground = (opacity: number) => colorToHexWithOpacity(color.COLOR_SURFACE_100, opacity);

  return (
    <View
      testID="bottom-tabs"
      onLayout={({ nativeEvent }) => tellLayout?.(nativeEvent.layout)}
      style={[styles.root, ownLayer, { height, marginTop: -height }]}
    >
      {banner && promotion.visible && (
        <StickyBottomBanner banner={banner} onClose={promotion.dismiss} onImageError={promotion.onImageError} />
      )}
      <View style={[styles.area, { paddingLeft: Math.max(12, left), paddingRight: Math.max(12, right) }]}>
        {/* rows go out behind the capsule, or already behind the promotion */}
        <LinearGradient
          colors={[ground(promotion.visible ? 1 : 0), ground(1)]}
          locations={[0, 0.6]}
          style={styles.fade}
        />
        <View
          style={[
            styles.capsule,
            {
              maxWidth: routes.length * WIDEST_TAB,
              borderColor: light(border),
              backgroundColor: color.COLOR_SURFACE_100,
              boxShadow: `0 4px 12px ${colorToHexWithOpacity(color.COLOR_SHADOW, shadow)}`,
            },
          ]}
        >
          <LinearGradient colors={[light(shine[0]), light(shine[1])]} style={styles.shine} />
          <GestureDetector gesture={gesture}>
            <View
              testID="bottom-tabs-row"
              accessibilityRole="tablist"
              onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
              style={styles.row}
            >
              <Animated.View
                testID="bottom-tabs-indicator"
                style={[styles.indicator, { backgroundColor: color.COLOR_OPACITY }, indicatorStyle]}
              />
              {routes.map(({ key, name }, index) => (
                <TabBarItem
                  key={key}
                  route={name}
                  isFocused={index === focusedIndex}
                  isHighlighted={index === highlightedIndex}
                  onPressIn={pressIn}
                  onPress={() => press(index)}
                />
              ))}
            </View>
          </GestureDetector>
        </View>
      </View>
    </View>
  );
};

/**
 * box-none lets touches beside the capsule reach the screen behind it, while fade, shine and
 * indicator take none at all and so never block a tab. The indicator starts at left 0 because its
 * translateX is measured from the row's left edge.
 */
const styles = StyleSheet.create({
  root: { pointerEvents: 'box-none' },
  area: { height: LayoutConstants.tabbarHeight, paddingVertical: 8, alignItems: 'center', pointerEvents: 'box-none' },
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  capsule: { flex: 1, width: '100%', padding: 4, borderWidth: StyleSheet.hairlineWidth, borderRadius: 28 },
  shine: { ...StyleSheet.absoluteFill, borderRadius: 28, pointerEvents: 'none' },
  row: { flex: 1, flexDirection: 'row' },
  indicator: { position: 'absolute', top: 0, bottom: 0, left: 0, borderRadius: 24, pointerEvents: 'none' },
});
