import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { RowButton } from '@/ui/controls/RowButton';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { Text } from '@/ui/text/Text';

import { type CoinPair, getCoinPairExchangeName, getCoinPairSymbols } from '../models';
import { sayPairPrices } from '../priceText';
import { BUY, INSET, pairColumns } from './columns';
import { PairPrice } from './PairPrice';

type Props = {
  pair: CoinPair;
  /** The Toman price leads, as for coins that people reckon in Toman. */
  tomanFirst: boolean;
  onPress: (pair: CoinPair) => void;
  onPressBuy: (pair: CoinPair) => void;
};

/** One exchange's market of a coin. */
export const CoinPairRow = ({ pair, tomanFirst, onPress, onPressBuy }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const exchange = getCoinPairExchangeName(pair, language);
  const symbols = getCoinPairSymbols(pair);
  const usd = <PairPrice beside="buy" key="usd" amount={pair.price} currency="usd" isMain={!tomanFirst} />;
  const toman = <PairPrice beside="buy" key="toman" amount={pair.priceIrt} currency="toman" isMain={tomanFirst} />;

  const buy = Boolean(pair.buyUrl) && (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={`${value.buy} ${exchange}`}
      hitSlop={7}
      onPress={() => onPressBuy(pair)}
      style={({ pressed }) => [styles.buy, { borderColor: `${color.COLOR_PRIMARY}66`, opacity: pressed ? 0.65 : 1 }]}
    >
      <Text size={12} weight="500" style={{ color: color.COLOR_PRIMARY }}>
        {value.buy}
      </Text>
    </Pressable>
  );

  return (
    <RowButton
      end={buy}
      inset={INSET}
      accessibilityLabel={`${exchange} ${symbols}`}
      aria-valuetext={sayPairPrices(pair, value.toman, language)}
      onPress={pair.exchange.id ? () => onPress(pair) : undefined}
      style={({ pressed }) => [
        pairColumns.row,
        { borderBottomColor: color.COLOR_BORDER_100, opacity: pressed ? 0.65 : 1 },
      ]}
    >
      <View style={pairColumns.identity}>
        <CoinLogo size={32} logo={pair.exchange.logoUrl} coinColor={color.COLOR_SKELETON} />
        <View style={pairColumns.names}>
          <Text
            weight="500"
            numberOfLines={2}
            style={{
              color: color.COLOR_TEXT_500,
              lineHeight: 20,
              textAlign: 'left',
              writingDirection: language === 'fa' ? 'rtl' : 'ltr',
            }}
          >
            {exchange}
          </Text>
          <Text size={11} fontScale={false} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
            {symbols}
          </Text>
        </View>
      </View>
      <View style={pairColumns.price}>{tomanFirst ? [toman, usd] : [usd, toman]}</View>
      <View style={pairColumns.buy} />
    </RowButton>
  );
};

const styles = StyleSheet.create({
  buy: { width: BUY, height: 30, borderWidth: 1, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
