import type { Ref } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputProps, View } from 'react-native';

import { getNumberFormatter } from '@/core/numbers/formatters';
import type { NumberFormatOptions } from '@/core/numbers/numberFormatter';
import { useTheme } from '@/core/theme/theme';

import { TomanSign } from '../text/TomanSign';
import { GROUPING } from './caret';
import { inputStyle } from './inputStyle';
import { TextInput } from './TextInput';
import { isFormattable, useAmountText } from './useAmountText';
import { useCaret } from './useCaret';

type Props = Omit<TextInputProps, 'value' | 'onChangeText' | 'selection' | 'onSelectionChange'> & {
  ref?: Ref<TextInputInstance>;
  /** The amount as plain text; an edit that does not come back in it is not shown. */
  value?: string | number;
  /** Latin digits, "." as decimal point, no grouping. */
  onChangeText?: (amount: string) => void;
  /** "toman" shows Persian digits and the Toman sign; without a type the amount is not grouped. */
  typeValue?: 'toman' | 'usd' | 'percent';
  templete?: NumberFormatOptions['template'];
  heightInput?: number;
  fontSizeInput?: number;
};

/** The amount field: it groups the digits while they are typed. */
export const GlobalPriceInput = ({
  value,
  onChangeText,
  typeValue,
  templete,
  heightInput,
  fontSizeInput: fontSize = 14,
  textAlign,
  multiline = true,
  style,
  ...props
}: Props) => {
  const { color, theme } = useTheme();
  const isToman = typeValue === 'toman';
  const amount = useAmountText(value);
  const formatter = getNumberFormatter({
    language: isToman ? 'fa' : 'en',
    template: templete || 'liveformat',
    precision: 'high',
  });
  const shown = typeValue && isFormattable(amount.text) ? formatter.toPlainString(amount.text) : amount.text;
  const { followEdit, ...caret } = useCaret(shown, GROUPING);
  return (
    // the row stays when the type changes: the field would lose its focus with it
    <View style={[styles.row, isToman && styles.tomanRow]}>
      {isToman && <TomanSign fontSize={fontSize} color={color.COLOR_TEXT_400} />}
      <TextInput
        keyboardAppearance={theme}
        allowFontScaling={false}
        placeholderTextColor={color.COLOR_TEXT_200}
        {...props}
        {...caret}
        keyboardType="decimal-pad"
        multiline={multiline}
        value={shown}
        onChangeText={(typed) => {
          followEdit(typed);
          onChangeText?.(amount.edit(typed, shown));
        }}
        style={[
          styles.input,
          isToman && styles.afterSign,
          { color: color.COLOR_TEXT_400, textAlign, fontSize, height: heightInput },
          style,
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  tomanRow: { paddingLeft: inputStyle.paddingHorizontal },
  input: inputStyle,
  afterSign: { paddingLeft: 0 },
});
