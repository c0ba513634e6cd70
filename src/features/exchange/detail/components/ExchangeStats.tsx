import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import type { ExchangeDetailModel } from '../../models';
import { describeExchange } from '../facts';

/** Volume, depth, fee and number of assets. */
export const ExchangeStats = ({ exchange }: { exchange: ExchangeDetailModel }) => {
  const { color } = useTheme();
  const { language, value: texts } = useTranlator();
  const direction = useDirection();
  const border = { borderColor: color.COLOR_BORDER_200 };
  const muted = { color: color.COLOR_TEXT_200 };
  return (
    <View style={[styles.grid, direction.row, border]}>
      {describeExchange(exchange, language, texts).map(({ label, value, caption, isToman }, index) => (
        <ReadAsOne
          key={label}
          style={[styles.cell, border, index > 1 && styles.lower, index % 2 === 1 && styles[`${language}Second`]]}
        >
          <Text size={12} numberOfLines={1} style={muted}>
            {label}
          </Text>
          {exchange.id ? (
            <Text size={16} weight="bold" numberOfLines={2} style={[styles.value, { color: color.COLOR_TEXT_500 }]}>
              {value}
            </Text>
          ) : (
            <Skeleton width={80} height={16} />
          )}
          {exchange.id > 0 && caption && (
            <Text size={11} numberOfLines={1} toman={isToman && language === 'fa'} style={muted}>
              {caption}
            </Text>
          )}
        </ReadAsOne>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexWrap: 'wrap', borderWidth: 1, borderRadius: 12 },
  cell: { width: '50%', minHeight: 96, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 8 },
  lower: { borderTopWidth: 1 },
  enSecond: { borderLeftWidth: 1 },
  faSecond: { borderRightWidth: 1 },
  value: { textAlign: 'center' },
});
