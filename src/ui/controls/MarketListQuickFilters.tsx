import { useRef } from 'react';
import { type LayoutChangeEvent, type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel, type Labels } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';
import { useTheme } from '@/core/theme/theme';

import { SidewaysRow } from '../layout/SidewaysRow';
import { Text } from '../text/Text';
import { FilterChip } from './FilterChip';

type Props = {
  /** The selected chip shows that it can be taken back when it is removable. */
  filters: (Labels & { id: string; removable?: boolean })[];
  /** With fewer there is nothing to choose, and no row. */
  minChips?: number;
  activeId?: string;
  onSelect: (id: string) => void;
};

/** The chips over a list, for one press in place of a visit to the filters. */
export const MarketListQuickFilters = ({ filters, minChips = 2, activeId, onSelect }: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const { width } = useWindowDimensions();
  const direction = useDirection();
  const scroll = useRef<ScrollViewInstance>(null);

  /** The selected chip grows by what takes it back: it moves to the middle, so that this can be seen. */
  const reveal = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    scroll.current?.scrollTo({ x: Math.max(0, layout.x + (layout.width - width) / 2) });

  if (filters.length < minChips) return null;
  return (
    <SidewaysRow ref={scroll} style={styles.scroll} contentContainerStyle={styles.row}>
      {filters.map((filter) => {
        const label = getLocalizedLabel(filter, language);
        const isSelected = filter.id === activeId;
        const isRemovable = isSelected && filter.removable;
        return (
          <View key={filter.id} onLayout={(event) => isSelected && reveal(event)}>
            <FilterChip
              label={label}
              selected={isSelected}
              accessibilityLabel={listWords([label, isRemovable && value.market_list_remove_filter], language)}
              onPress={() => onSelect(filter.id)}
              style={[styles.chip, direction.row]}
            >
              {isRemovable && (
                <>
                  <View style={[styles.divider, { backgroundColor: color.COLOR_TEXT_100 }]} />
                  <Text size={12} style={{ color: color.COLOR_CHART_DOWN }}>
                    {value.market_list_remove_filter}
                  </Text>
                </>
              )}
            </FilterChip>
          </View>
        );
      })}
    </SidewaysRow>
  );
};

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 0 },
  row: { gap: 8, paddingHorizontal: 20, paddingTop: 10 },
  chip: { height: 44 },
  divider: { width: 1, height: 20 },
});
