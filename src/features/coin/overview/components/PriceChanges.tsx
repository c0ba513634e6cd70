import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { defaultFormatters } from '@/core/numbers/formatters';
import { roundChange } from '@/core/numbers/roundChange';
import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';
import type { CoinDetailModel } from '@/data/coins/coin';
import type { ChangeCurrency } from '@/data/coins/priceChange';
import { applyCoinSocketUpdate } from '@/data/live/coinUpdates';
import { useLivePrice } from '@/data/live/livePrices';
import { useLiveRecord } from '@/data/live/useLiveRecord';
import { Skeleton } from '@/ui/loading/Skeleton';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import { getPriceChanges } from '../figures';

type Props = { title: string; price_change?: number; showSkeleton: boolean };

const DetailPriceChange = ({ title, price_change: change, showSkeleton }: Props) => {
  const { color } = useTheme();
  const getColor = () => {
    if (change === undefined) return color.COLOR_TEXT_200;
    return standOut(
      roundChange(change) >= 0 ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN,
      color.COLOR_SURFACE_200,
      4.5,
    );
  };
  return (
    <ReadAsOne style={styles.cell}>
      <Text size={12} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
        {title}
      </Text>
      <View style={styles.value}>
        {showSkeleton ? (
          <Skeleton width={28} height={10} />
        ) : (
          <Text size={13} weight="600" adjustsFontSizeToFit style={{ color: getColor(), textAlign: 'center' }}>
            {change === undefined ? '—' : defaultFormatters.format(change, 'percent')}
          </Text>
        )}
      </View>
    </ReadAsOne>
  );
};

export const PriceChanges = ({ coin, currency }: { coin: CoinDetailModel; currency: ChangeCurrency }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const live = useLivePrice(coin.id);
  // the store of prices has no change over an hour
  const latest = useLiveRecord({ fetched: coin, isFocused: useIsFocused(), apply: applyCoinSocketUpdate }) ?? coin;
  return (
    <View style={[styles.table, { backgroundColor: color.COLOR_SURFACE_200 }]}>
      {getPriceChanges(latest, currency, live).map(({ title, percent }) => (
        <DetailPriceChange key={title} title={value[title]} price_change={percent} showSkeleton={!coin.id} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  table: { flexDirection: 'row', borderRadius: 12, paddingVertical: 14, paddingHorizontal: 4 },
  cell: { flex: 1, minWidth: 0, alignItems: 'center', gap: 6 },
  value: { minHeight: 20, justifyContent: 'center' },
});
