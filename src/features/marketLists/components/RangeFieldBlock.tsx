import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';

import type { RangeEdge, RangeTexts } from '../advancedDraft';
import type { RangeField } from '../models';
import { FieldTitle } from './FieldTitle';
import { RangeInput } from './RangeInput';
import { RangePresets } from './RangePresets';

type Props = {
  field: RangeField;
  subtitle?: string;
  value: RangeTexts;
  error?: string;
  onChange: (key: string, texts: RangeTexts) => void;
};

/** A range on the filter screen: from, to, and ranges that are often wanted. */
export const RangeFieldBlock = ({ field, subtitle, value, error, onChange }: Props) => {
  const { color } = useTheme();
  const { language, value: texts } = useTranlator();
  const direction = useDirection();
  const units = { usd: texts.market_list_unit_usd, percent: texts.market_list_unit_percent, number: undefined };

  const renderInput = (edge: RangeEdge) => (
    <RangeInput
      field={field}
      edge={edge}
      value={value[edge]}
      hasError={Boolean(error)}
      onChange={(text) => onChange(field.key, { ...value, [edge]: text })}
    />
  );

  return (
    <View testID={`market-filter-${field.key}`} style={styles.block}>
      <FieldTitle label={getLocalizedLabel(field, language)} subtitle={subtitle} unit={units[field.unit]} />
      {field.presets.length > 0 && (
        <RangePresets presets={field.presets} value={value} onSelect={(preset) => onChange(field.key, preset)} />
      )}
      <View style={[styles.inputs, direction.row]}>
        {renderInput('min')}
        <Text size={12} style={[styles.to, { color: color.COLOR_TEXT_200 }]}>
          {texts.market_list_range_to}
        </Text>
        {renderInput('max')}
      </View>
      {error && (
        <LiveText
          size={12}
          style={[
            styles.error,
            {
              color: color.COLOR_CHART_DOWN,
              ...direction.text,
            },
          ]}
        >
          {error}
        </LiveText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 12 },
  inputs: { alignItems: 'flex-end', gap: 10 },
  to: { lineHeight: 46 },
  error: { lineHeight: 20 },
});
