import { Pressable, StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Text } from '@/ui/text/Text';

import { getEntryLabel, type SelectEntry } from '../models';

type Props = {
  data: SelectEntry;
  onSelect: (entry: SelectEntry) => void;
  exchange: boolean;
  /** The label of the current choice, an exchange's in lower case. */
  selectedValue?: string;
};

export const SelectListItem = ({ data, onSelect, exchange, selectedValue }: Props) => {
  const { color } = useTheme();
  const isPersian = useTranlator().language === 'fa';
  const label = getEntryLabel(data, exchange);
  const isSelected = label !== '' && selectedValue === (exchange ? label.toLowerCase() : label);
  return (
    <Pressable
      accessibilityRole="button"
      {...selectedState(isSelected)}
      onPress={() => onSelect(data)}
      style={({ pressed }) => [
        styles.row,
        {
          backgroundColor: color.SECOND_BACKGROUND_COLOR,
          borderColor: isSelected ? color.TAB_COLOR_ACTIVE : color.PRIMARY_BORDER_COLOR,
          opacity: pressed ? 0.7 : 1,
        },
      ]}
    >
      <Text
        numberOfLines={1}
        style={{ color: color.COLOR_TEXT_400, textAlign: isPersian && !exchange ? 'right' : 'left' }}
      >
        {label}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    height: 50,
    marginHorizontal: 20,
    marginBottom: 20,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
  },
});
