import type { Ref } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputProps, View } from 'react-native';

import { getNumberFormatter } from '@/core/numbers/formatters';
import type { NumberFormatOptions } from '@/core/numbers/numberFormatter';
import { useTheme } from '@/core/theme/theme';

import { TomanSign } from '../text/TomanSign';
import { inputStyle } from './inputStyle';
import { TextInput } from './TextInput';
import { useAmountField } from './useAmountField';

export type GlobalPriceInputProps = Omit<
  TextInputProps,
  'value' | 'onChangeText' | 'selection' | 'onSelectionChange'
> & {
  ref?: Ref<TextInputInstance>;
  /** The amount as plain text; an edit that does not come back in it is not shown. */
  value?: string | number;
  /** Latin digits, "." as decimal point, no grouping. */
  onChangeText?: (amount: string) => void;
  /**
   * What the amount counts in: its own unit may be pasted with it, no other. "toman" shows Persian digits and the Toman
   * sign; without a type the amount is not grouped.
   */
  typeValue?: 'toman' | 'usd' | 'percent' | 'coin';
  templete?: NumberFormatOptions['template'];
  /** Of the plain amount: the phone would cut a pasted text before it is read. */
  maxLength?: number;
  heightInput?: number;
  fontSizeInput?: number;
};

/** The amount field: it groups the digits while they are typed. */
export const GlobalPriceInput = ({
  value,
  onChangeText,
  typeValue,
  templete = 'liveformat',
  heightInput,
  fontSizeInput: fontSize = 14,
  textAlign,
  multiline = true,
  maxLength,
  style,
  ...props
}: GlobalPriceInputProps) => {
  const { color, theme } = useTheme();
  const isToman = typeValue === 'toman';
  const language = isToman ? 'fa' : 'en';
  const field = useAmountField({
    value,
    onChange: onChangeText,
    unit: typeValue === 'coin' ? undefined : typeValue,
    maxLength,
    language: typeValue && language,
    format:
      templete === 'liveformat'
        ? undefined
        : (amount) => getNumberFormatter({ language, template: templete, precision: 'high' }).toPlainString(amount),
  });
  return (
    // the row stays when the type changes: the field would lose its focus with it
    <View style={[styles.row, isToman && styles.tomanRow]}>
      {isToman && <TomanSign fontSize={fontSize} color={color.COLOR_TEXT_400} />}
      <TextInput
        keyboardAppearance={theme}
        allowFontScaling={false}
        placeholderTextColor={color.COLOR_TEXT_200}
        {...props}
        {...field}
        multiline={multiline}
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
