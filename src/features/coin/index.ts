export { normalizeConverterAmount } from './converter/amounts';
export { getCoinDetailQueryOptions } from './queries';
