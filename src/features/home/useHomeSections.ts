import { useTranlator } from '@/core/language/language';
import type { MarketKind } from '@/data/coins/marketKind';
import { useFilterQuery } from '@/data/remoteConfig';
import { useHomeMarketSummary } from '@/features/marketOverview';
import { useStoriesQuery } from '@/features/stories';
import { usePullRefresh } from '@/ui/states/usePullRefresh';
import { useSection } from '@/ui/states/useSection';

import { useHomeMarketFirstPage } from './queries';

type Options = {
  kind: MarketKind;
  isFocused: boolean;
  /** Renews what lies below the markets. */
  refetchLower: () => Promise<unknown> | undefined;
};

/** What the home tab shows first. Each section loads when it is looked at, and fails alone. */
export const useHomeSections = ({ kind, isFocused, refetchLower }: Options) => {
  const { value } = useTranlator();
  const { refetch: refetchConfiguration } = useFilterQuery();
  const stories = useStoriesQuery();
  const summary = useHomeMarketSummary(isFocused);
  const { refetch: refetchSummary } = summary;
  const markets = {
    crypto: useHomeMarketFirstPage('crypto', isFocused && kind === 'crypto'),
    gold: useHomeMarketFirstPage('gold', isFocused && kind === 'gold'),
    fiat: useHomeMarketFirstPage('fiat', isFocused && kind === 'fiat'),
  };

  const marketOptions = (market: MarketKind) => ({
    isInView: isFocused && kind === market,
    staleMessage: value.home_market_cached_error,
  });

  return {
    storyGroups: stories.storyGroups,
    summary: {
      data: summary.data,
      loading: summary.isPending,
      error: summary.isError,
      retrying: summary.isError && summary.isFetching,
      onRetry: () => void refetchSummary(),
    },
    markets: {
      crypto: useSection(markets.crypto, marketOptions('crypto')),
      gold: useSection(markets.gold, marketOptions('gold')),
      fiat: useSection(markets.fiat, marketOptions('fiat')),
    },
    pull: usePullRefresh(() =>
      Promise.allSettled([
        refetchConfiguration(),
        stories.refetch(),
        refetchSummary(),
        markets[kind].refetch(),
        refetchLower(),
      ]),
    ),
  };
};
