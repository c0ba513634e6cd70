import { ScrollView, StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { FilterChip } from '@/ui/controls/FilterChip';
import { useReadingStart } from '@/ui/layout/useReadingStart';

type Props<Option> = {
  options: readonly Option[];
  getLabel: (option: Option) => string;
  selected: Option;
  onSelect: (option: Option) => void;
  /** Lets a few chips share the width of the page. */
  minWidth?: number;
};

/** A row of chips of which one is chosen. */
export const Chips = <Option,>({ options, getLabel, selected, onSelect, minWidth }: Props<Option>) => {
  const direction = useDirection();
  const scroll = useReadingStart(options.length);
  return (
    <ScrollView
      ref={scroll}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={[styles.row, direction.row]}
    >
      {options.map((option) => (
        <FilterChip
          key={getLabel(option)}
          label={getLabel(option)}
          selected={option === selected}
          onPress={() => onSelect(option)}
          style={{ height: 40, minWidth }}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 0 },
  row: { flexGrow: 1, gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
});
