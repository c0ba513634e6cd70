import type { MarketKind } from '@/data/coins/marketKind';

import { sanitizeMarketListState } from './listState';
import { resolveMarketListConfig } from './resolveConfig';

const option = (value: string, isDefault = false) => ({ value, name: value, fa_name: value, default: isDefault });

/** What the built-in lists take from the remote configuration. */
export const remoteOptions = {
  market_keys_query: {
    tag: [
      option('', true),
      option('top-50'),
      option('top-100'),
      option('memes'),
      option('defi'),
      option('tokenized-stock'),
    ],
    price_change: [option('1h'), option('24h', true), option('7d')],
  },
};

/** A built-in list with its state as it is at first. */
export const createList = (kind: MarketKind = 'crypto') => {
  const config = resolveMarketListConfig(remoteOptions, kind);
  return { config, initial: sanitizeMarketListState(config) };
};
