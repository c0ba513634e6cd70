import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import type { TopTabBarProps } from '@/ui/navigation/DetailTopTabBar';
import { Text } from '@/ui/text/Text';

/** The choice between the two feeds. */
export const HubTabBar = ({ tabs }: TopTabBarProps) => {
  const { color } = useTheme();
  return (
    <View accessibilityRole="tablist" style={[styles.track, { backgroundColor: color.COLOR_SURFACE_200 }]}>
      {tabs.map(({ key, title, isSelected, onPress }) => (
        <Pressable
          key={key}
          accessibilityRole="button"
          {...selectedState(isSelected)}
          hitSlop={{ top: 4, bottom: 4 }}
          onPress={onPress}
          style={[styles.tab, isSelected && { backgroundColor: color.COLOR_SURFACE_100 }]}
        >
          <Text fontScale={false} style={{ color: isSelected ? color.COLOR_TEXT_500 : color.COLOR_TEXT_200 }}>
            {title}
          </Text>
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  track: {
    height: 40,
    flexDirection: 'row',
    marginHorizontal: 20,
    marginVertical: 12,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 10,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
});
