import { openUniversalUrl } from '@/core/utils/links';
import type { Navigation } from '@/ui/navigation/routes';
import { hasScreen } from '@/ui/navigation/screens';

import type { CoinPair } from './models';

export const useCoinPairActions = (navigation: Navigation) => {
  const openExchange = ({ exchange }: CoinPair) => {
    if (exchange.id) navigation.navigate('ExchangeDetail', { idOrSlug: exchange.id });
  };
  return {
    onPressPair: hasScreen('ExchangeDetail') ? openExchange : undefined,
    onPressBuy: ({ buyUrl }: CoinPair) => void openUniversalUrl(buyUrl),
  };
};
