import { StyleSheet, View } from 'react-native';

import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';

import type { SelectField } from '../models';
import { ChoiceTrigger } from './ChoiceTrigger';
import { FieldTitle } from './FieldTitle';

type Props = { field: SelectField; value: string; onOpen: (key: string) => void };

/** A choice on the filter screen. */
export const SelectFieldRow = ({ field, value, onOpen }: Props) => {
  const { language } = useTranlator();
  const label = getLocalizedLabel(field, language);
  const option = field.options.find((each) => each.value === value);
  return (
    <View style={styles.field}>
      <FieldTitle label={label} />
      <ChoiceTrigger
        testID={`market-filter-${field.key}`}
        title={label}
        shown={option ? getLocalizedLabel(option, language) : value}
        onPress={() => onOpen(field.key)}
        style={styles.trigger}
      />
    </View>
  );
};

const styles = StyleSheet.create({ field: { gap: 10 }, trigger: { height: 46 } });
