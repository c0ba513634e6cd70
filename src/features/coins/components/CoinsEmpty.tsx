import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';

import { CoinItemSkeleton } from './CoinItemSkeleton';
import { EmptyList } from './EmptyList';

const PLACEHOLDERS = 12;

type Props = { isLoading: boolean; isError: boolean; onRetry: () => void };

/** In place of plain coin rows: their placeholders while they load, else why there are none. */
export const CoinsEmpty = ({ isLoading, isError, onRetry }: Props) => {
  const { value } = useTranlator();
  if (!isLoading) return <EmptyList message={isError ? value.home_market_list_error : undefined} onRetry={onRetry} />;
  return (
    <View>
      {Array.from({ length: PLACEHOLDERS }, (_, row) => (
        <CoinItemSkeleton key={row} />
      ))}
    </View>
  );
};
