import type { Numeric } from './numeric';

type CoinIds = { coins?: readonly { id: Numeric }[] | null } | null | undefined;

/** Which coins a watchlist holds. */
export const getWatchlistCoinIds = (list: CoinIds) => new Set(list?.coins?.map(({ id }) => Number(id)));
