import { StyleSheet, View } from 'react-native';

import { keepSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

type Props = {
  /** The rate as a text. */
  value: string;
  color: string;
  rate?: 'tether' | 'dollar';
};

/** At which rate a Toman price was reckoned. */
export const TetherRateNote = ({ value, color, rate = 'tether' }: Props) => {
  const size = keepSize(10, useFontStep());
  const common = { size, weight: '400', numberOfLines: 1 } as const;
  return (
    <View style={styles.row}>
      <Text {...common} style={{ color }}>
        (
      </Text>
      <Text {...common} toman style={{ color }}>
        {value}
      </Text>
      <Text {...common} style={{ color, writingDirection: 'rtl' }}>
        {rate === 'dollar' ? 'با نرخ دلار' : 'با نرخ تتر'}
      </Text>
      <Text {...common} style={{ color }}>
        )
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 2 } });
