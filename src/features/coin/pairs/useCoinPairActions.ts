import { openUniversalUrl } from '@/core/utils/links';
import type { Navigation } from '@/ui/navigation/routes';

import type { CoinPair } from './models';

export const useCoinPairActions = (navigation: Navigation) => ({
  onPressPair: ({ exchange }: CoinPair) => {
    if (exchange.id) navigation.navigate('ExchangeDetail', { idOrSlug: exchange.id });
  },
  onPressBuy: ({ buyUrl }: CoinPair) => void openUniversalUrl(buyUrl),
});
