import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { CoinDetailModel } from '@/data/coins/coin';
import { readNumeric } from '@/data/coins/numeric';
import { LineChart } from '@/ui/PercentBar';

import { readKnown } from '../figures';
import { DetailRow } from './DetailRow';

/** Size and supply of a crypto coin. */
export const MarketStatistics = ({ coin }: { coin: CoinDetailModel }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const showSkeleton = !coin.id;
  const [circulating, total] = [readNumeric(coin.circulating_supply) ?? 0, readNumeric(coin.max_supply) ?? 0];
  return (
    <View style={styles.rows}>
      <DetailRow
        title={value.rank}
        type="number"
        isRank
        valueAmount={readKnown(coin.rank)}
        showSkeleton={showSkeleton}
        typeSkeleton="small"
      />
      <DetailRow
        title={value.marketcap}
        type="usd"
        valueAmount={readKnown(coin.market_cap)}
        showSkeleton={showSkeleton}
      />
      <DetailRow
        title={value.diluted_market_value}
        type="usd"
        infoModal={value.diluted_market_info}
        valueAmount={readKnown(coin.fully_diluted_market_cap)}
        showSkeleton={showSkeleton}
      />
      <DetailRow
        title={value.dominance_detail}
        type="percent"
        infoModal={value.dominance_detail_info}
        valueAmount={readKnown(coin.dominance)}
        showSkeleton={showSkeleton}
      />
      <DetailRow
        title={value.daily_volume}
        type="usd"
        valueAmount={readKnown(coin.volume)}
        showSkeleton={showSkeleton}
      />
      <DetailRow
        title={value.total_supply}
        type="number"
        infoModal={value.total_supply_info}
        valueAmount={readKnown(coin.max_supply)}
        showSkeleton={showSkeleton}
      />
      <View>
        <DetailRow
          title={value.coins_in_circulation}
          type="number"
          infoModal={value.coins_in_circulation_info}
          valueAmount={readKnown(coin.circulating_supply)}
          showSkeleton={showSkeleton}
        />
        <LineChart
          currentValue={circulating}
          total={total}
          backgroundTintColor={color.COLOR_BORDER_200}
          hideText={!showSkeleton && !(circulating && total)}
          showSkeleton={showSkeleton}
        />
      </View>
      <DetailRow
        title={value.market_dom}
        type="percent"
        infoModal={value.market_dom_info}
        valueAmount={readKnown(coin.volume_marketcap)}
        showSkeleton={showSkeleton}
        typeSkeleton="small"
      />
    </View>
  );
};

const styles = StyleSheet.create({ rows: { gap: 16 } });
