import type { CoinModel } from '@/data/coins/coin';
import { getCoinListPriceChange } from '@/features/coins';

import { detectSorting, sortArray } from './sorting';

/** The sort key of the order that the list's owner has given it. */
export const OWN_ORDER = 'custom';

/** The coins by a column of the table, for a change over the period; coins without market data come last. */
export const sortWatchlistCoins = (coins: CoinModel[], sort: string, period: string) => {
  if (sort === OWN_ORDER) return coins;
  const order = sort.startsWith('-') ? 'desc' : 'asc';
  const field = detectSorting(sort, period);
  if (!field?.startsWith('price_change')) return sortArray(coins, field, order);
  const rows = coins.map((coin) => ({
    coin,
    deprecated: coin.deprecated,
    change: getCoinListPriceChange(coin, period),
  }));
  return sortArray(rows, 'change', order).map(({ coin }) => coin);
};

/** The coins in the order of the ids; those that the ids leave out follow. */
export const orderCoins = <Coin extends { id: number }>(coins: Coin[], ids: number[]) => {
  const places = new Map(ids.map((id, place) => [id, place]));
  const getPlace = ({ id }: Coin) => places.get(id) ?? ids.length;
  return [...coins].sort((a, b) => getPlace(a) - getPlace(b));
};
