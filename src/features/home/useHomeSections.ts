import { useTranlator } from '@/core/language/language';
import type { MarketKind } from '@/data/coins/marketKind';
import { useFilterQuery } from '@/data/remoteConfig';
import { useHomeExchanges } from '@/features/exchange';
import { useHomeGoldPlatforms } from '@/features/goldPlatforms';
import { useHomeMarketSummary } from '@/features/marketOverview';
import { useStoriesQuery } from '@/features/stories';
import { usePullRefresh } from '@/ui/states/usePullRefresh';
import { useSection } from '@/ui/states/useSection';

import { useHomeCategories, useHomeMarketFirstPage } from './queries';

type Options = {
  kind: MarketKind;
  isFocused: boolean;
  /** How many of the lower sections have come near the screen. */
  reached: number;
};

/** Everything that the home tab shows. Each section loads when it is looked at, and fails alone. */
export const useHomeSections = ({ kind, isFocused, reached }: Options) => {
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
  const exchanges = useHomeExchanges(isFocused && reached > 0);
  const goldPlatforms = useHomeGoldPlatforms(isFocused && reached > 1);
  const categories = useHomeCategories(isFocused && reached > 2);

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
    exchanges: useSection(exchanges, { isInView: isFocused, staleMessage: value.home_exchanges_cached_error }),
    goldPlatforms: useSection(goldPlatforms, {
      isInView: isFocused,
      staleMessage: value.home_gold_platforms_cached_error,
    }),
    categories: useSection(categories, { isInView: isFocused, staleMessage: value.home_categories_cached_error }),
    pull: usePullRefresh(() =>
      Promise.allSettled([
        refetchConfiguration(),
        stories.refetch(),
        refetchSummary(),
        markets[kind].refetch(),
        categories.refetch(),
        exchanges.refetch(),
        goldPlatforms.refetch(),
      ]),
    ),
  };
};
