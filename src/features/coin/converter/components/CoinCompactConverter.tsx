/*
 * Lays out two linked amount fields, one for the coin and one for dollars or Toman. The amounts,
 * the chosen currency and the rate all live in useMoneyConverter; this component passes edits to
 * it and shows what comes back. Either field can be edited, and the other follows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { CoinDetailModel } from '@/data/coins/coin';
import { Icons } from '@/ui/icons/Icons';

import { useMoneyConverter } from '../useMoneyConverter';
import { ConverterAmountInput } from './ConverterAmountInput';
import { UnitTrack } from './UnitTrack';

const Field = ({ children }: { children: ReactNode }) => {
  const { color } = useTheme();
  return <View style={[styles.field, { borderColor: color.COLOR_BORDER_200 }]}>{children}</View>;
};

/**
 * Only these four fields are needed, so a caller can pass less than the full coin.
 */
type Props = { coin: Pick<CoinDetailModel, 'id' | 'symbol' | 'usd' | 'toman'> };

/** Converts an amount of the coin to money and back, at the live price. */
export const CoinCompactConverter = ({ coin }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const converter = useMoneyConverter(coin);
  const { currency, hasRate } = converter;
  // A coin without a symbol shows the general word for a unit. The same string is the id and the
  // selection of its track, which has one entry and no onSelect.
  const unit = coin.symbol || value.unit;
  // The const ids keep their literal types, so they fit the currency that changeCurrency receives.
  const currencies = [
    { id: 'usd' as const, label: value.dollar },
    { id: 'toman' as const, label: value.toman },
  ];
  // an amount that can't be worked out is not 0
  const placeholder = hasRate ? '0' : '—';

  return (
    <View>
      <Field>
        <ConverterAmountInput
          accessibilityLabel={`${coin.symbol} ${value.unit}`.trim()}
          value={converter.coinAmount}
          onChange={converter.changeCoinAmount}
          placeholder={placeholder}
        />
        <UnitTrack units={[{ id: unit, label: unit }]} selected={unit} width={72} />
      </Field>
      <View style={styles.middle}>
        <Icons.Convert width={16} height={16} stroke={color.COLOR_TEXT_200} />
      </View>
      <Field>
        <ConverterAmountInput
          accessibilityLabel={value[currency === 'usd' ? 'dollar' : 'toman']}
          value={converter.fiatAmount}
          onChange={converter.changeFiatAmount}
          placeholder={placeholder}
          unit={currency}
          toman={currency === 'toman' && hasRate}
        />
        <UnitTrack units={currencies} selected={currency} width={120} onSelect={converter.changeCurrency} />
      </Field>
    </View>
  );
};

/**
 * The row is set here and not taken from useDirection as in the summary cards, so that hook has no
 * say in the order of input and unit.
 */
const styles = StyleSheet.create({
  field: { height: 50, flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 12 },
  middle: { height: 28, alignItems: 'center', justifyContent: 'center' },
});
