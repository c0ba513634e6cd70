export { getCoinListPriceChange, getCoinListTitle, isStableCoin } from './coins/coinList';
export { CoinItem } from './coins/components/CoinItem';
export { CoinItemSkeleton } from './coins/components/CoinItemSkeleton';
export { type CoinListHandle, ListWebSocketManager } from './coins/components/ListWebSocketManager';
export { isUsdFirstMarketAsset } from './coins/homeMarket';
export { useMarketHeaderQuery } from './header/queries';
export { coinsModifier } from './coins/coinsModifier';
export {
  buildMarketCoinQueryParams,
  getCachedMarketCoins,
  getMarketCoinsInfiniteQueryOptions,
  persistMarketCoinsFirstPage,
  useMarketCoinsQuery,
} from './coins/queries';
export { createSortAscDescString } from './coins/sort';
export type { ChooseAsset } from './picker/models';
