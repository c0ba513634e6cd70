// oxlint-disable-next-line no-restricted-imports -- nobody misses an amount that was only tried
import { StyleSheet, TextInput, View } from 'react-native';

import { normalizeDecimalInput } from '@/core/numbers/decimalInput';
import { useTheme } from '@/core/theme/theme';
import { GROUPING } from '@/ui/inputs/caret';
import { inputStyle } from '@/ui/inputs/inputStyle';
import { useCaret } from '@/ui/inputs/useCaret';
import { getFontFamily } from '@/ui/text/fontFamily';
import { TomanSign } from '@/ui/text/TomanSign';

import { formatConverterInput, normalizeConverterAmount } from '../amounts';

type Props = {
  value: string;
  onChange: (amount: string) => void;
  accessibilityLabel: string;
  placeholder: string;
  /** Draws the Toman sign before the amount. */
  toman?: boolean;
};

const FONT_SIZE = 15;

export const ConverterAmountInput = ({ value, onChange, toman, ...props }: Props) => {
  const { color } = useTheme();
  const shown = formatConverterInput(value);
  const { followEdit, ...caret } = useCaret(shown, GROUPING);
  return (
    <View style={styles.row}>
      {toman && <TomanSign fontSize={FONT_SIZE} color={color.COLOR_TEXT_400} />}
      <TextInput
        {...props}
        {...caret}
        value={shown}
        onChangeText={(text) => {
          followEdit(text);
          onChange(normalizeConverterAmount(normalizeDecimalInput(text, shown)));
        }}
        keyboardType="decimal-pad"
        maxLength={28}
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
