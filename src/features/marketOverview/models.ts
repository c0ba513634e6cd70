import { readId, readNumber, readRecord, readText } from '@/data/requests/readers';
import type { HomeMarketAsset } from '@/features/coins';

/** What a transfer on a network costs on average. */
export type NetworkFeeModel = NonNullable<ReturnType<typeof readNetworkFee>>;

export const readNetworkFee = (value: unknown) => {
  const sent = readRecord(value);
  const id = readId(sent.id);
  if (id === undefined) return undefined;
  return {
    id,
    name: readText(sent.name),
    fa_name: readText(sent.fa_name),
    fa_network: readText(sent.fa_network),
    /** In dollars. */
    fee: readNumber(sent.fee),
    gas_price: readNumber(sent.gas_price),
    logo: readText(sent.logo),
  };
};

export type OverviewCoin = HomeMarketAsset & { my_watchlist?: boolean };

const others = new WeakMap<OverviewCoin, OverviewCoin>();

/** The same row gives the same model, so that a list draws only the rows that changed. */
const withOtherMark = (coin: OverviewCoin) => {
  const known = others.get(coin) ?? { ...coin, my_watchlist: !coin.my_watchlist };
  others.set(coin, known);
  return known;
};

/** The coins, marked where the user watches them. */
export const normalizeDominanceCoins = (coins: OverviewCoin[], watchedIds: Set<number>) =>
  coins.map((coin) => (Boolean(coin.my_watchlist) === watchedIds.has(coin.id) ? coin : withOtherMark(coin)));
