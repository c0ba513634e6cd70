import { useQueryClient } from '@tanstack/react-query';

import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { renewPages } from '@/data/cache/renewPages';
import type { CoinDetailModel } from '@/data/coins/coin';
import { useIsSignedIn } from '@/data/session/owner';

import { getCoinPairsQuote } from '../pairs/queries';

const { market, public: open } = QUERY_KEYS;

/** Asks for what a coin's page shows beside its record, where that is out of date or could not be loaded. */
export const useRenewSections = ({ id, slug, tags }: CoinDetailModel) => {
  const queryClient = useQueryClient();
  const isLoggedIn = useIsSignedIn();
  return () => {
    const sections = [
      market.coinWarnings(slug),
      market.coinDetailChart({ id }),
      market.coinWatchlistStats(id),
      market.coinPortfolioStats(id),
      market.coinVotes({ coinId: id }),
      open.breaknews({ page: 1, coin: id, isLoggedIn }),
    ];
    for (const queryKey of sections) {
      void queryClient.refetchQueries({ queryKey, type: 'active', stale: true }, { cancelRefetch: false });
    }
    void renewPages(market.coinPairs({ base: slug, quote: getCoinPairsQuote(tags) }));
  };
};
