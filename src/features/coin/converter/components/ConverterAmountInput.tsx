// oxlint-disable-next-line no-restricted-imports -- nobody misses an amount that was only tried
import { StyleSheet, TextInput, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { inputStyle } from '@/ui/inputs/inputStyle';
import { useAmountField } from '@/ui/inputs/useAmountField';
import { getFontFamily } from '@/ui/text/fontFamily';
import { TomanSign } from '@/ui/text/TomanSign';

type Props = {
  value: string;
  onChange: (amount: string) => void;
  accessibilityLabel: string;
  placeholder: string;
  /** Of money. */
  unit?: 'usd' | 'toman';
  /** Draws the Toman sign before the amount. */
  toman?: boolean;
};

const FONT_SIZE = 15;
const MOST_CHARACTERS = 28;

export const ConverterAmountInput = ({ value, onChange, unit, toman, ...props }: Props) => {
  const { color } = useTheme();
  const field = useAmountField({ value, onChange, unit, language: 'en', maxLength: MOST_CHARACTERS });
  return (
    <View style={styles.row}>
      {toman && <TomanSign fontSize={FONT_SIZE} color={color.COLOR_TEXT_400} />}
      <TextInput
        {...props}
        {...field}
        autoCorrect={false}
        spellCheck={false}
        allowFontScaling={false}
        placeholderTextColor={color.COLOR_TEXT_200}
        style={[styles.input, { color: color.COLOR_TEXT_400 }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, minWidth: 0, height: '100%', flexDirection: 'row', alignItems: 'center', paddingLeft: 14 },
  input: {
    ...inputStyle,
    height: '100%',
    paddingHorizontal: 0,
    fontFamily: getFontFamily('600'),
    fontSize: FONT_SIZE,
    textAlign: 'left',
    writingDirection: 'ltr',
  },
});
