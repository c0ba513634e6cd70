import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { SegmentBtn } from '../controls/SegmentBtn';
import { LayoutConstants } from '../layout/constants';
import { GlobalPriceInput, type GlobalPriceInputProps } from './GlobalPriceInput';

type Amount = string | number;

type Props = Omit<GlobalPriceInputProps, 'typeValue' | 'templete' | 'heightInput' | 'textAlign' | 'multiline'> & {
  /** The amounts shown on entering the dollar, the Toman and the other currency's mode. */
  initialValueUSD?: Amount;
  initialValueToman?: Amount;
  initialValue?: Amount;
  /** Adds the mode of another currency. */
  showCurrency?: boolean;
};

const types = ['usd', 'toman', 'coin'] as const;
const labels = { fa: ['دلار', 'تومان', 'ارز'], en: ['Dollar', 'Toman', 'Coin'] };

/** An amount with a switch for its currency. */
export const FormPriceInput = ({
  value,
  initialValueUSD,
  initialValueToman,
  initialValue,
  showCurrency = false,
  ...props
}: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const currentIndex = useSharedValue(0);
  const [mode, setMode] = useState(0);
  const initialAmounts = [initialValueUSD, initialValueToman, initialValue];
  const initial = initialAmounts[mode];
  const [amount, setAmount] = useState(initial ?? value);

  const [seen, setSeen] = useState({ value, initial, mode });
  if (seen.value !== value || seen.initial !== initial || seen.mode !== mode) {
    setSeen({ value, initial, mode });
    if (seen.value !== value) setAmount(value);
    if (seen.mode !== mode || (seen.initial !== initial && initial !== undefined)) setAmount(initial);
  }

  const modes = labels[language]
    .slice(0, showCurrency ? 3 : 2)
    .map((label, id) => ({ id, label, tintColor: id === 0 ? color.COLOR_RED_PRIMARY : color.COLOR_PRIMARY }));
  return (
    <View style={styles.column}>
      <View style={[styles.row, { borderColor: color.PRIMARY_BORDER_COLOR }]}>
        <View style={styles.amount}>
          <GlobalPriceInput
            {...props}
            value={amount ?? '0'}
            typeValue={types[mode]}
            heightInput={LayoutConstants.INPUT_HEIGHT}
            textAlign="left"
            multiline={false}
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
  amount: { flex: 1, minWidth: 0 },
});
