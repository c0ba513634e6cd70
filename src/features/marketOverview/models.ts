import { CoinModel, type CoinSource } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';

/** What a transfer on a network costs on average. */
export type NetworkFeeModel = {
  id: number;
  name: string;
  fa_name: string;
  fa_network: string;
  /** In dollars. */
  fee: Numeric;
  gas_price: Numeric;
  logo: string;
};

export type NetworkFeeSource = { [Field in keyof NetworkFeeModel]?: NetworkFeeModel[Field] | null };

export const NetworkFeeModel = (source: NetworkFeeSource): NetworkFeeModel => ({
  id: source.id || 0,
  name: source.name || '',
  fa_name: source.fa_name || '',
  fa_network: source.fa_network || '',
  fee: source.fee || 0,
  gas_price: source.gas_price || 0,
  logo: source.logo || '',
});

const models = new WeakMap<CoinSource, Map<boolean, CoinModel>>();

/** The same row gives the same model, so that a list draws only the rows that changed. */
const getCoinModel = (row: CoinSource, isWatched: boolean) => {
  const known = models.get(row) ?? new Map<boolean, CoinModel>();
  models.set(row, known);
  const model = known.get(isWatched) ?? CoinModel({ ...row, my_watchlist: isWatched });
  known.set(isWatched, model);
  return model;
};

export const normalizeDominanceCoins = (rows: CoinSource[], watchedIds: Set<number>) =>
  rows.map((row) => getCoinModel(row, watchedIds.has(Number(row.id))));
