import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { LineChart } from '@/ui/PercentBar';

import type { CoinStatistics } from '../../models';
import { useCoinPortfolioStatisticsQuery, useCoinWatchlistStatisticsQuery } from '../../queries';
import { DetailRow } from './DetailRow';

type RowProps = { title: string; infoModal: string; statistics?: CoinStatistics };

const StatisticsRow = ({ title, infoModal, statistics }: RowProps) => {
  const { color } = useTheme();
  return (
    <View>
      <DetailRow
        title={title}
        type="number"
        infoModal={infoModal}
        valueAmount={statistics?.count}
        showSkeleton={!statistics}
        typeSkeleton="small"
      />
      <LineChart
        percent={statistics?.percent}
        showSkeleton={!statistics}
        backgroundTintColor={color.COLOR_BORDER_200}
      />
    </View>
  );
};

type Props = { id: number; enabled: boolean };

/** How many of the app's users watch the coin or hold it. */
export const CoinUserStatistics = ({ id, enabled }: Props) => {
  const { value } = useTranlator();
  const watchlists = useCoinWatchlistStatisticsQuery({ coinId: id, enabled });
  const portfolios = useCoinPortfolioStatisticsQuery({ coinId: id, enabled });
  return (
    <View style={{ gap: 16 }}>
      <StatisticsRow
        title={value.userWatchlists}
        infoModal={value.statistics_user_watchlist}
        statistics={watchlists.data}
      />
      <StatisticsRow
        title={value.userPortfo}
        infoModal={value.statistics_user_portfolio}
        statistics={portfolios.data}
      />
    </View>
  );
};
