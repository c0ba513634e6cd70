import { useTranlator } from '@/core/language/language';
import type { MarketKind } from '@/data/coins/marketKind';
import { HomeMarketRowSkeleton } from '@/features/coins';
import { RetryLine } from '@/ui/states/RetryLine';

type Props = { kind: MarketKind; isLoadingMore: boolean; isError: boolean; isFetching: boolean; onRetry: () => void };

/** The end of the loaded rows: what comes next, or that it could not be loaded. */
export const MarketListFooter = ({ kind, isLoadingMore, isError, isFetching, onRetry }: Props) => {
  const { value } = useTranlator();
  if (isError) return <RetryLine message={value.home_market_list_error} disabled={isFetching} onPress={onRetry} />;
  return isLoadingMore ? <HomeMarketRowSkeleton kind={kind} /> : null;
};
