import { StyleSheet, View } from 'react-native';

import { getNumberFormatter } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { getCoinListPriceChange } from '../coinList';
import type { ListCoin } from '../models';

const formatter = getNumberFormatter({ language: 'en', template: 'percent', precision: 'auto' });

/** The change column of a coin's row. */
export const CoinChangeCell = ({ coin, timeKey }: { coin: ListCoin; timeKey: string }) => (
  <Change value={getCoinListPriceChange(coin, timeKey)} />
);

/** Drawn again for another value only. */
const Change = ({ value }: { value?: number }) => {
  const { color } = useTheme();
  return (
    <View style={styles.cell}>
      <Text
        size={12}
        weight="500"
        numberOfLines={1}
        style={[
          styles.text,
          { color: value !== undefined && value < 0 ? color.COLOR_CHART_DOWN : color.COLOR_CHART_UP },
        ]}
      >
        {value === undefined ? '—' : formatter.toPlainString(value)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { width: '100%', alignItems: 'center' },
  text: { top: 0.5, fontVariant: ['tabular-nums'] },
});
