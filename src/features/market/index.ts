export { isStableCoin } from './coins/coinList';
export { coinsModifier } from './coins/coinsModifier';
export { CoinItem } from './coins/components/CoinItem';
export { CoinItemSkeleton } from './coins/components/CoinItemSkeleton';
export { ListWebSocketManager } from './coins/components/ListWebSocketManager';
export { isUsdFirstMarketAsset } from './coins/homeMarket';
export { buildMarketCoinQueryParams, getMarketCoinsInfiniteQueryOptions, useMarketCoinsQuery } from './coins/queries';
export { useMarketHeaderQuery } from './header/queries';
