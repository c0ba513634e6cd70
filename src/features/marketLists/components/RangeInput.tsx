import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { SIGNED_KEYPAD } from '@/platform/signedKeypad';
import { TextInput } from '@/ui/inputs/TextInput';
import { useAmountField } from '@/ui/inputs/useAmountField';
import { getFontFamily } from '@/ui/text/fontFamily';
import { Text } from '@/ui/text/Text';

import type { RangeEdge } from '../advancedDraft';
import type { RangeField } from '../models';

type Props = {
  field: RangeField;
  edge: RangeEdge;
  value: string;
  hasError: boolean;
  onChange: (text: string) => void;
};

/** One end of a range. */
export const RangeInput = ({ field, edge, value, hasError, onChange }: Props) => {
  const { color, theme } = useTheme();
  const { language, value: texts } = useTranlator();
  const direction = useDirection();
  const caption = texts[`market_list_range_${edge}`];
  const isSigned = field.min === undefined || field.min < 0;
  const unit = field.unit === 'number' ? undefined : field.unit;
  const amount = useAmountField({ value, onChange, unit, isSigned });
  return (
    <View style={styles.edge}>
      <Text size={11} style={{ color: color.COLOR_TEXT_200, ...direction.align }}>
        {caption}
      </Text>
      <TextInput
        keyboardAppearance={theme}
        testID={`market-filter-${field.key}-${edge}`}
        accessibilityLabel={`${caption} ${getLocalizedLabel(field, language)}`}
        {...amount}
        placeholder={texts.market_list_range_no_limit}
        placeholderTextColor={color.COLOR_TEXT_200}
        keyboardType={field.integer && !isSigned ? 'number-pad' : SIGNED_KEYPAD}
        returnKeyType="done"
        allowFontScaling={false}
        style={[
          styles.input,
          {
            ...direction.align,
            color: color.COLOR_TEXT_500,
            backgroundColor: color.COLOR_SURFACE_200,
            borderColor: hasError ? color.COLOR_CHART_DOWN : color.COLOR_BORDER_200,
          },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  edge: { flex: 1, gap: 6 },
  input: {
    height: 46,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: 10,
    fontSize: 13,
    fontFamily: getFontFamily('400'),
    writingDirection: 'ltr',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
