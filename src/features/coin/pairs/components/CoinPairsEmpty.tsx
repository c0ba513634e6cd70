import { useWindowDimensions } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { RetryLine } from '@/ui/states/RetryLine';
import { viewportSkeletonCount } from '@/ui/states/viewportSkeletonCount';
import { Text } from '@/ui/text/Text';

import { CoinPairRowSkeleton } from './CoinPairRowSkeleton';
import { COIN_PAIR_ROW_HEIGHT } from './columns';

type Props = { isPending: boolean; isError: boolean; isFetching: boolean; onRetry: () => void };

/** In place of the rows: they load, could not be loaded, or there are none. */
export const CoinPairsEmpty = ({ isPending, isError, isFetching, onRetry }: Props) => {
  const { height } = useWindowDimensions();
  const { color } = useTheme();
  const { value } = useTranlator();
  if (isPending) {
    const count = viewportSkeletonCount(height, COIN_PAIR_ROW_HEIGHT);
    return Array.from({ length: count }, (_, index) => <CoinPairRowSkeleton key={index} />);
  }
  if (isError) return <RetryLine message={value.coin_pairs_error} disabled={isFetching} onPress={onRetry} />;
  return (
    <Text size={12} style={{ color: color.COLOR_TEXT_200, textAlign: 'center', marginTop: 40 }}>
      {value.coin_pairs_empty}
    </Text>
  );
};
