import { detectSorting, sortArray } from '@/core/utils/lists';
import type { CoinModel } from '@/data/coins/coin';

/** The sort key of the order that the list's owner has given it. */
export const OWN_ORDER = 'custom';

/** The coins by a column of the table, for a change over the period; coins without market data come last. */
export const sortWatchlistCoins = (coins: CoinModel[], sort: string, period: string) =>
  sort === OWN_ORDER ? coins : sortArray(coins, detectSorting(sort, period), sort.startsWith('-') ? 'desc' : 'asc');

/** The coins in the order of the ids; those that the ids leave out follow. */
export const orderCoins = <Coin extends { id: number }>(coins: Coin[], ids: number[]) => {
  const places = new Map(ids.map((id, place) => [id, place]));
  const getPlace = ({ id }: Coin) => places.get(id) ?? ids.length;
  return [...coins].sort((a, b) => getPlace(a) - getPlace(b));
};
