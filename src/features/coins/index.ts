export { apiGetMarketCoins } from './api';
export { getCoinListItemKey, getCoinListItemType, getCoinListPriceChange } from './coinList';
export { coinsModifier } from './coinsModifier';
export { CoinColumns } from './components/CoinColumns';
export { CoinItem } from './components/CoinItem';
export { CoinItemSkeleton } from './components/CoinItemSkeleton';
export { HomeMarketRowSkeleton } from './components/HomeMarketRowSkeleton';
export { HomeMarketTableHeader, type MarketColumn } from './components/HomeMarketTableHeader';
export { MarketSortHeader } from './components/MarketSortHeader';
export { isStableCoin, isTomanFirst } from './currency';
export { CoinProvider, useCoinContext } from './currentCoin';
export type { MarketHeaderBase } from './marketFigures/models';
export { getMarketHeaderBaseQueryOptions, useMarketHeaderQuery } from './marketFigures/queries';
export { useLiveTether } from './marketFigures/useLiveTether';
export {
  HOME_MARKET_BASE_QUERY,
  HOME_MARKET_PREVIEW_LENGTH,
  getHomeMarketChange,
  getHomeMarketPreview,
  normalizeHomeMarketAssets,
} from './homeMarket';
export { getPagedRowKey, mergePages } from './mergePages';
export type { HomeMarketAsset, ListCoin, RowGrip } from './models';
export { getCachedMarketCoins, persistMarketCoinsFirstPage, useMarketCoinsQuery } from './queries';
export { createSortAscDescString } from './sort';
export { useSwipeContext } from './swipeContext';
