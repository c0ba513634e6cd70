import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { pairColumns } from './columns';

export const CoinPairsTableHeader = () => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const label = (text: string) => (
    <Text
      size={10}
      numberOfLines={1}
      style={{ color: color.COLOR_TEXT_200, textAlign: 'left', writingDirection: 'ltr' }}
    >
      {text}
    </Text>
  );
  return (
    <View
      style={[
        pairColumns.row,
        { height: 34, borderBottomColor: color.COLOR_BORDER_200, backgroundColor: color.COLOR_SURFACE_100 },
      ]}
    >
      <View style={pairColumns.identity}>{label(value.coin_pairs_exchange)}</View>
      <View style={pairColumns.price}>{label(value.price)}</View>
      <View style={pairColumns.buy} />
    </View>
  );
};
