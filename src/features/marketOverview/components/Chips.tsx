import { StyleSheet } from 'react-native';

import { FilterChip } from '@/ui/controls/FilterChip';
import { SidewaysRow } from '@/ui/layout/SidewaysRow';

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
  return (
    <SidewaysRow style={styles.scroll} contentContainerStyle={styles.row}>
      {options.map((option) => (
        <FilterChip
          key={getLabel(option)}
          label={getLabel(option)}
          selected={option === selected}
          onPress={() => onSelect(option)}
          style={{ height: 40, minWidth }}
        />
      ))}
    </SidewaysRow>
  );
};

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 0 },
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
});
