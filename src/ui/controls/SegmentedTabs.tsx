import { Pressable, StyleSheet, View } from 'react-native';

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
  /** Of the page, to both sides. */
  inset: number;
  /** Of the titles that are not selected. */
  quietColor: string;
};

const [TRACK_PADDING, TAB_PADDING, GAP] = [2, 1, 2];

/** Equal tabs in one track; the first stands where reading begins. */
export const SegmentedTabs = <Key extends string>({ tabs, selected, onSelect, inset, quietColor }: Props<Key>) => {
  const { color } = useTheme();
  const direction = useDirection();
  const fontStep = useFontStep();
  // one size for all, which the longest title decides
  const longest = tabs.reduce((title, tab) => (tab.title.length > title.length ? tab.title : title), '');
  const room = (LayoutConstants.WIDTH - 2 * (inset + TRACK_PADDING) + GAP) / tabs.length - GAP - 2 * TAB_PADDING;
  const size = fitSize(longest, room, [12, 11, 10], fontStep);
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.track, direction.row, { marginHorizontal: inset, backgroundColor: color.COLOR_SURFACE_200 }]}
    >
      {tabs.map(({ key, title }) => {
        const isSelected = key === selected;
        return (
          <Pressable
            key={key}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(key)}
            hitSlop={{ top: 4, bottom: 4 }}
            style={[styles.tab, isSelected && { backgroundColor: color.COLOR_SURFACE_100 }]}
          >
            <Text
              size={size}
              weight={isSelected ? '500' : '400'}
              numberOfLines={1}
              style={{ color: isSelected ? color.COLOR_PRIMARY : quietColor }}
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
  track: { height: 41, padding: TRACK_PADDING, gap: GAP, borderRadius: 8 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8, paddingHorizontal: TAB_PADDING },
});
