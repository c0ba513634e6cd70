import { useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { getNumberFormatter } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';

import { SegmentBtn } from '../controls/SegmentBtn';
import { LayoutConstants } from '../layout/constants';
import { TomanSign } from '../text/TomanSign';
import { inputStyle } from './inputStyle';
import { TextInput } from './TextInput';

type Amount = string | number;

type Props = Omit<TextInputProps, 'value'> & {
  value?: Amount;
  /** The amounts shown on entering the dollar, the Toman and the other currency's mode. */
  initialValueUSD?: Amount;
  initialValueToman?: Amount;
  initialValue?: Amount;
  /** Adds the mode of another currency. */
  showCurrency?: boolean;
  fontSizeInput?: number;
};

const TOMAN = 1;

const format = (amount: Amount | undefined, mode: number) =>
  getNumberFormatter({
    language: mode === TOMAN ? 'fa' : 'en',
    template: 'number',
    precision: 'high',
  }).toPlainString(amount ?? '0');

/** An amount with a switch for its currency. */
export const FormPriceInput = ({
  value,
  initialValueUSD,
  initialValueToman,
  initialValue,
  showCurrency = false,
  fontSizeInput: fontSize = 14,
  style,
  ...props
}: Props) => {
  const { color, theme } = useTheme();
  const currentIndex = useSharedValue(0);
  const [mode, setMode] = useState(0);
  const initialAmounts = [initialValueUSD, initialValueToman, initialValue];
  const initial = initialAmounts[mode];
  const [text, setText] = useState(() => format(initial ?? value, mode));

  const [seen, setSeen] = useState({ value, initial, mode });
  if (seen.value !== value || seen.initial !== initial || seen.mode !== mode) {
    setSeen({ value, initial, mode });
    if (seen.value !== value) setText(format(value, mode));
    if (seen.mode !== mode || (seen.initial !== initial && initial !== undefined)) setText(format(initial, mode));
  }

  const modes = [
    { id: 0, label: 'دلار', tintColor: color.COLOR_RED_PRIMARY },
    { id: 1, label: 'تومان', tintColor: color.COLOR_PRIMARY },
    { id: 2, label: 'ارز', tintColor: color.COLOR_PRIMARY },
  ].slice(0, showCurrency ? 3 : 2);
  return (
    <View style={styles.column}>
      <View style={[styles.row, { borderColor: color.PRIMARY_BORDER_COLOR }]}>
        <View style={styles.amount}>
          {mode === TOMAN && <TomanSign fontSize={fontSize} color={color.COLOR_TEXT_400} />}
          <TextInput
            keyboardAppearance={theme}
            allowFontScaling={false}
            placeholderTextColor={color.COLOR_TEXT_200}
            {...props}
            keyboardType="decimal-pad"
            value={text}
            style={[styles.input, { color: color.COLOR_TEXT_400, fontSize }, style]}
          />
        </View>
        <SegmentBtn
          noMargin
          buttons={modes}
          width={50 * modes.length}
          height={44}
          currentIndex={currentIndex}
          activeTintColor={color.COLOR_PRIMARY}
          onChange={setMode}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { width: '100%', marginTop: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 5,
  },
  amount: { flexDirection: 'row', alignItems: 'center', flex: 1, minWidth: 0, paddingHorizontal: 4 },
  input: { ...inputStyle, height: LayoutConstants.INPUT_HEIGHT, textAlign: 'left' },
});
