import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { Icons } from '@/ui/icons/Icons';
import { Empty } from '@/ui/states/Empty';

import { CoinItemSkeleton } from '../coins/components/CoinItemSkeleton';

const PLACEHOLDERS = 12;

type Props = { isLoading: boolean; isError: boolean; onRetry: () => void };

/** In place of plain coin rows: their placeholders while they load, else why there are none. */
export const CoinsEmpty = ({ isLoading, isError, onRetry }: Props) => {
  const { value } = useTranlator();
  if (isLoading) {
    return (
      <View>
        {Array.from({ length: PLACEHOLDERS }, (_, row) => (
          <CoinItemSkeleton key={row} />
        ))}
      </View>
    );
  }
  return (
    <View style={{ paddingTop: 40 }}>
      <Empty
        emptyImage={<Icons.EmptyList width={140} height={140} />}
        description={isError ? value.home_market_list_error : undefined}
        tryAgain={onRetry}
      />
    </View>
  );
};
