export { normalizeConverterAmount } from './converter/amounts';
export { PairPrice } from './pairs/components/PairPrice';
export { getCoinDetailQueryOptions } from './queries';
