import { StyleSheet } from 'react-native';

import { createFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import type { MarketKind } from '@/data/coins/marketKind';
import { Text } from '@/ui/text/Text';

import { getHomeMarketChange } from '../homeMarket';
import type { ListCoin } from '../models';

const { percent } = createFormatters({ language: 'en' });

type Props = { coin: ListCoin; kind: MarketKind; period: string };

/** A change column of the market table. */
export const MarketChange = ({ coin, kind, period }: Props) => {
  const { color } = useTheme();
  const change = getHomeMarketChange(coin, kind, period);

  const getColor = () => {
    if (!change) return color.COLOR_TEXT_200;
    return change > 0 ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
  };

  return (
    <Text size={12} numberOfLines={1} style={[styles.change, { color: getColor() }]}>
      {change === undefined ? '—' : `${change < 0 ? '−' : ''}${percent.toPlainString(Math.abs(change))}`}
    </Text>
  );
};

const styles = StyleSheet.create({
  // a column of the table
  change: { flex: 1, textAlign: 'center', fontVariant: ['tabular-nums'] },
});
