import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { LineChart } from '@/ui/figures/PercentBar';
import { SkeletonGroup } from '@/ui/loading/Skeleton';

import type { CoinStatistics } from '../../models';
import { useCoinPortfolioStatisticsQuery, useCoinWatchlistStatisticsQuery } from '../../queries';
import { DetailRow } from './DetailRow';

type RowProps = { title: string; infoModal: string; query: { data?: CoinStatistics; isError: boolean } };

const StatisticsRow = ({ title, infoModal, query: { data, isError } }: RowProps) => {
  const { color } = useTheme();
  return (
    <SkeletonGroup paused={isError || undefined}>
      <View>
        <DetailRow
          title={title}
          type="number"
          infoModal={infoModal}
          valueAmount={data?.count}
          showSkeleton={!data}
          typeSkeleton="small"
        />
        <LineChart
          name={title}
          percent={data?.percent}
          showSkeleton={!data}
          backgroundTintColor={color.COLOR_BORDER_200}
        />
      </View>
    </SkeletonGroup>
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
      <StatisticsRow title={value.userWatchlists} infoModal={value.statistics_user_watchlist} query={watchlists} />
      <StatisticsRow title={value.userPortfo} infoModal={value.statistics_user_portfolio} query={portfolios} />
    </View>
  );
};
