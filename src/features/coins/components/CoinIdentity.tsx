import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { createFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { LayoutConstants } from '@/ui/layout/constants';
import { fitSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import { getCoinListTitle } from '../coinList';
import type { ListCoin } from '../models';
import { classicColumns, nameWidth } from './classicColumns';

const { usd: capFormatter } = createFormatters({ precision: 'medium' });

/** Which coin a row is about. */
export const CoinIdentity = ({ coin }: { coin: ListCoin }) => {
  const { color } = useTheme();
  const title = getCoinListTitle(coin, useTranlator().language);
  const subtitle = Number(coin.market_cap) ? capFormatter.toPlainString(coin.market_cap) : (coin.name ?? '');
  const fontStep = useFontStep();
  return (
    <View style={classicColumns.identity}>
      <CoinLogo size={LayoutConstants.COIN_ITEM_HEIGHT / 2} logo={coin.logo} coinColor={coin.color} />
      <View style={styles.names}>
        <Text
          size={fitSize(title, nameWidth, [14, 13, 12], fontStep)}
          weight="500"
          numberOfLines={1}
          style={[classicColumns.first, title !== coin.symbol && styles.persian, { color: color.COLOR_TEXT_500 }]}
        >
          {title}
        </Text>
        <Text
          size={fitSize(subtitle, nameWidth, [12, 11, 10], fontStep)}
          weight="400"
          fontScale={false}
          numberOfLines={1}
          style={[classicColumns.second, { color: color.COLOR_TEXT_200 }]}
        >
          {subtitle}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  names: { flex: 1 },
  persian: { writingDirection: 'rtl', textAlign: 'left' },
});
