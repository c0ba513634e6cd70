import { type CoinModel, readCoins } from '@/data/coins/coin';
import { getWatchlistCoinIds } from '@/data/coins/watchedCoins';

type Options = {
  data: unknown;
  /** Drops the sponsored rows. */
  removeAds?: boolean;
  watchlists?: Parameters<typeof getWatchlistCoinIds>[0];
};

/** The coins in a server's list, marked whether the watchlist holds them. */
export const coinsModifier = ({ data, removeAds, watchlists }: Options): CoinModel[] => {
  const watched = getWatchlistCoinIds(watchlists);
  const coins = readCoins(data).filter(({ slug }) => !removeAds || slug);
  for (const coin of coins) coin.my_watchlist = watched.has(coin.id);
  return coins;
};
