import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

type Props = MaterialTopTabBarProps & {
  /** The tabs' titles in order. Without them the tabs are those of an exchange. */
  labels?: string[];
};

/** The text tabs over the pages of an exchange or gold platform, with a line under the one in view. */
export const TopTab = ({ state, descriptors, navigation, labels }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { width } = useWindowDimensions();
  const lineWidth = width / state.routes.length - 8;
  const offset = useSharedValue(0);

  useEffect(() => {
    offset.set(withTiming(state.index * lineWidth, { duration: 250 }));
  }, [lineWidth, offset, state.index]);
  const line = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  const exchangeTitles =
    language === 'fa'
      ? [value.news, 'گفت‌وگو', value.currencyPairs, value.details]
      : [value.currencyPairs, value.details];
  const titles = labels ?? exchangeTitles;

  return (
    <View
      accessibilityRole="tablist"
      style={[styles.bar, { width, borderColor: color.COLOR_BORDER_200, backgroundColor: color.COLOR_SURFACE_100 }]}
    >
      {state.routes.map((route, index) => {
        const focused = state.index === index;
        return (
          <Pressable
            key={route.key}
            accessibilityRole="button"
            {...selectedState(focused)}
            accessibilityLabel={descriptors[route.key]?.options.tabBarAccessibilityLabel}
            hitSlop={{ top: 6, bottom: 6 }}
            onPress={() => {
              const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
              if (!focused && !event.defaultPrevented) navigation.navigate(route.name, undefined, { merge: true });
            }}
            style={styles.tab}
          >
            <Text fontScale={false} style={{ color: focused ? color.COLOR_TEXT_500 : color.COLOR_TEXT_200 }}>
              {titles[index]}
            </Text>
          </Pressable>
        );
      })}
      <Animated.View
        pointerEvents="none"
        style={[styles.line, { width: lineWidth, backgroundColor: color.COLOR_PRIMARY }, line]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: LayoutConstants.TOP_TAB_BAR_HEIGHT_COIN_DETAIL,
    flexDirection: 'row',
    paddingHorizontal: 15,
    borderBottomWidth: 2,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', left: 15, bottom: -2, height: 2 },
});
