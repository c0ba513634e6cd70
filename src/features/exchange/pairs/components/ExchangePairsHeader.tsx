import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import { pairColumns } from './columns';

export const ExchangePairsHeader = () => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const label = (text: string) => (
    <Text size={11} numberOfLines={1} style={{ color: color.COLOR_TEXT_200, textAlign: 'left' }}>
      {text}
    </Text>
  );
  return (
    <View
      style={[
        pairColumns.row,
        { height: LayoutConstants.MARKET_LIST_HEADER_HEIGHT, borderBottomColor: color.COLOR_BORDER_200 },
      ]}
    >
      <View style={pairColumns.identity}>{label(value.currencyCurrencyPair)}</View>
      <View style={pairColumns.price}>{label(value.coinprice)}</View>
      <View style={pairColumns.volume}>{label(value.best_vol)}</View>
    </View>
  );
};
