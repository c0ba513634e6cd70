import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { LayoutConstants } from '@/ui/layout/constants';
import { fitSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

type Props<Key extends string> = {
  tabs: { key: Key; title: string }[];
  selected: Key;
  onSelect: (key: Key) => void;
  style?: StyleProp<ViewStyle>;
};

const INSET = 4;

/** Equal tabs in one track; the first stands where reading begins. */
export const SegmentedTabs = <Key extends string>({ tabs, selected, onSelect, style }: Props<Key>) => {
  const { color } = useTheme();
  const direction = useDirection();
  const fontStep = useFontStep();
  const room = (LayoutConstants.WIDTH - 2 * 16) / tabs.length - 2 * INSET;
  // one size for all, which the longest title decides
  const longest = tabs.reduce((title, tab) => (tab.title.length > title.length ? tab.title : title), '');
  const size = fitSize(longest, room, [12, 11, 10], fontStep);
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.track, { backgroundColor: color.COLOR_SURFACE_200, ...direction.row }, style]}
    >
      {tabs.map(({ key, title }) => {
        const isSelected = key === selected;
        return (
          <Pressable
            key={key}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(key)}
            hitSlop={{ top: 2, bottom: 4 }}
            style={[styles.tab, isSelected && { backgroundColor: color.COLOR_SURFACE_100 }]}
          >
            <Text
              size={size}
              weight={isSelected ? '500' : '400'}
              numberOfLines={1}
              style={{ textAlign: 'center', color: isSelected ? color.COLOR_PRIMARY : color.COLOR_TEXT_200 }}
            >
              {title}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  track: { height: 41, padding: 2, borderRadius: 8 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 7, paddingHorizontal: INSET },
});
