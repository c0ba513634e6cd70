import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { isNotFound } from '@/data/requests/errors';
import { ChartPointHeaderStaticModel, PortfoChartHeaderCard } from '@/features/charts';
import { Loading } from '@/ui/loading/Loading';
import { Empty } from '@/ui/states/Empty';

import { getProfitPercent } from '../arithmetic';
import { figures } from '../figures';
import type { PortfoCoinModel } from '../models';

type Props = { data?: PortfoCoinModel; error: unknown; isLoading: boolean; refetch: () => unknown };

const absolute = (value?: number) => (value === undefined ? undefined : Math.abs(value));

const getProfit = ({ pnl_usd: profit, pnl_irt: tomanProfit, total_spent_usd: spent }: PortfoCoinModel) => {
  const percent = getProfitPercent(profit, spent);
  // arrow and colour tell a loss
  return ChartPointHeaderStaticModel({
    usdPrice: figures.usd(absolute(profit)),
    usdPriceNumber: profit,
    tomanPrice: figures.toman(absolute(tomanProfit)),
    tomanPriceNumber: tomanProfit,
    percentChange: figures.percent(absolute(percent)),
    percentChangeNumber: percent,
  });
};

/** What the holding is worth, and what has been won or lost with it. */
export const AssetSummary = ({ data, error, isLoading, refetch }: Props) => {
  const { value } = useTranlator();
  // it is held no longer
  if (isNotFound(error)) return null;
  if (!data) return isLoading ? <Loading /> : <Empty onlyShowBtn tryAgain={() => void refetch()} />;
  return (
    <View style={{ height: 90 }}>
      <PortfoChartHeaderCard
        dynamicTitle={value.current_value}
        dynamicPoint={{ usdPrice: figures.usd(data.value_usd), tomanPrice: figures.toman(data.value_irt) }}
        staticTitle={value.pnl_usd_title}
        staticPoint={getProfit(data)}
      />
    </View>
  );
};
