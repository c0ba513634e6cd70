import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

export type OverviewTab = 'summary' | 'indices' | 'assets';

type Props = {
  /** From left to right. */
  tabs: OverviewTab[];
  selected: OverviewTab;
  onSelect: (tab: OverviewTab) => void;
};

export const OverviewTabs = ({ tabs, selected, onSelect }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <View accessibilityRole="tablist" style={[styles.row, { borderBottomColor: color.COLOR_BORDER_200 }]}>
      {tabs.map((tab) => {
        const isSelected = tab === selected;
        return (
          <Pressable
            key={tab}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(tab)}
            style={[styles.tab, { borderBottomColor: isSelected ? color.COLOR_PRIMARY : 'transparent' }]}
          >
            <Text
              fontScale={false}
              weight={isSelected ? '600' : '400'}
              style={{ color: isSelected ? color.COLOR_TEXT_500 : color.COLOR_TEXT_200 }}
            >
              {value[`dominance_${tab}_tab`]}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: 44, flexDirection: 'row', borderBottomWidth: 2 },
  // its line lies over that of the row
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', marginBottom: -2, borderBottomWidth: 2 },
});
