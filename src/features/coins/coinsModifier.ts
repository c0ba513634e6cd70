import { CoinModel, type CoinSource } from '@/data/coins/coin';
import { getWatchlistCoinIds } from '@/data/coins/watchedCoins';
import { readList } from '@/data/requests/readers';

type Options = {
  data: unknown;
  /** Drops the sponsored rows. */
  removeAds?: boolean;
  watchlists?: Parameters<typeof getWatchlistCoinIds>[0];
};

const isRecord = (row: unknown): row is CoinSource => typeof row === 'object' && row !== null && !Array.isArray(row);

/** The coins in a server's list, marked whether the watchlist holds them. */
export const coinsModifier = ({ data, removeAds, watchlists }: Options): CoinModel[] => {
  const watched = getWatchlistCoinIds(watchlists);
  return readList(data)
    .filter(isRecord)
    .filter((row) => !removeAds || row.slug)
    .map((row) => ({ ...CoinModel(row), my_watchlist: watched.has(Number(row.id)) }));
};
