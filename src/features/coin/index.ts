export { pairColumns, volumeWidth } from './pairs/components/columns';
export { PairPrice } from './pairs/components/PairPrice';
export { PairsHeader } from './pairs/components/PairsHeader';
export { PairSkeleton } from './pairs/components/PairSkeleton';
export { sayPairPrices } from './pairs/priceText';
export { getCoinDetailQueryOptions } from './queries';
