import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import type { ChooseTab } from '../models';

type Props = { tabs: ChooseTab[]; selected: ChooseTab; onSelect: (tab: ChooseTab) => void };

export const ChooseCoinsTabs = ({ tabs, selected, onSelect }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.bar, { ...direction.row, backgroundColor: color.COLOR_SURFACE_200 }]}
    >
      {tabs.map((tab) => {
        const isSelected = tab === selected;
        return (
          <Pressable
            key={tab}
            accessibilityRole="tab"
            aria-selected={isSelected}
            hitSlop={{ top: 4, bottom: 4 }}
            onPress={() => onSelect(tab)}
            style={[styles.tab, isSelected && { backgroundColor: color.COLOR_SURFACE_100 }]}
          >
            <Text
              size={12}
              weight={isSelected ? '500' : '400'}
              numberOfLines={1}
              style={{ color: isSelected ? color.COLOR_PRIMARY : color.COLOR_TEXT_300 }}
            >
              {value[`choose_tab_${tab}`]}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { height: 41, marginHorizontal: 20, marginTop: 16, padding: 2, gap: 2, borderRadius: 8 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
});
