import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { CoinDetailModel } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';
import { readNumber } from '@/data/requests/readers';
import { LineChart } from '@/ui/figures/PercentBar';

import { type FigureKind, readKnown } from '../figures';
import { DetailRow } from './DetailRow';

type Details = Pick<ComponentProps<typeof DetailRow>, 'infoModal' | 'isRank' | 'typeSkeleton'>;

/** Size and supply of a crypto coin. */
export const MarketStatistics = ({ coin }: { coin: CoinDetailModel }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const showSkeleton = !coin.id;
  const [circulating, total] = [readNumber(coin.circulating_supply) ?? 0, readNumber(coin.max_supply) ?? 0];

  const renderRow = (title: string, type: FigureKind, figure: Numeric, details?: Details) => (
    <DetailRow title={title} type={type} valueAmount={readKnown(figure)} showSkeleton={showSkeleton} {...details} />
  );

  return (
    <View style={styles.rows}>
      {renderRow(value.rank, 'number', coin.rank, { isRank: true, typeSkeleton: 'small' })}
      {renderRow(value.marketcap, 'usd', coin.market_cap)}
      {renderRow(value.diluted_market_value, 'usd', coin.fully_diluted_market_cap, {
        infoModal: value.diluted_market_info,
      })}
      {renderRow(value.dominance_detail, 'percent', coin.dominance, { infoModal: value.dominance_detail_info })}
      {renderRow(value.daily_volume, 'usd', coin.volume)}
      {renderRow(value.total_supply, 'number', coin.max_supply, { infoModal: value.total_supply_info })}
      <View>
        {renderRow(value.coins_in_circulation, 'number', coin.circulating_supply, {
          infoModal: value.coins_in_circulation_info,
        })}
        <LineChart
          name={value.coins_in_circulation}
          currentValue={circulating}
          total={total}
          backgroundTintColor={color.COLOR_BORDER_200}
          hideText={!showSkeleton && !(circulating && total)}
          showSkeleton={showSkeleton}
        />
      </View>
      {renderRow(value.market_dom, 'percent', coin.volume_marketcap, {
        infoModal: value.market_dom_info,
        typeSkeleton: 'small',
      })}
    </View>
  );
};

const styles = StyleSheet.create({ rows: { gap: 16 } });
