import { modifiedCoinsInWatchList } from '@/core/utils/lists';
import { CoinModel, type CoinSource } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';
import { readList } from '@/data/requests/readers';

const periods = ['1h', '24h', '7d', '30d', '3m'] as const;

type ByPeriod<Value> = Record<(typeof periods)[number], Value>;
type CoinName = { name: string; slug: string; symbol: string };

const forEveryPeriod = <Value>(value: Value) =>
  Object.fromEntries(periods.map((period) => [period, value])) as ByPeriod<Value>;

/** A watchlist with its coins. Every signed-in user has at most one default list: the app's bookmarks. */
export type WatchListModel = {
  watchlist_id: Numeric;
  name: string;
  created_date: string;
  items_count: number;
  user_liked: boolean;
  like_count: number;
  images: string[];
  volume: Numeric;
  market_cap: Numeric;
  price_change_percent: ByPeriod<Numeric>;
  most_loss: ByPeriod<CoinName>;
  most_profitable: ByPeriod<CoinName>;
  coins: CoinModel[];
  owner?: { user_id: number; display_name: string };
  is_default?: true;
  is_public?: true;
};

export type WatchlistSource = {
  [Field in keyof Omit<WatchListModel, 'coins' | 'is_default' | 'is_public'>]?: WatchListModel[Field] | null;
} & { coins?: CoinSource[] | null; is_default?: boolean | null; is_public?: boolean | null };

export const WatchListModel = (source: WatchlistSource): WatchListModel => ({
  watchlist_id: source.watchlist_id || '',
  name: source.name || '',
  created_date: source.created_date || '',
  items_count: source.items_count || 0,
  user_liked: source.user_liked || false,
  like_count: source.like_count || 0,
  images: source.images || [],
  volume: source.volume || '',
  market_cap: source.market_cap || '',
  price_change_percent: source.price_change_percent || forEveryPeriod(0),
  most_loss: source.most_loss || forEveryPeriod({ name: '', slug: '', symbol: '' }),
  most_profitable: source.most_profitable || forEveryPeriod({ name: '', slug: '', symbol: '' }),
  coins: readList<CoinSource>(source.coins).map(CoinModel),
  ...(source.owner && { owner: source.owner }),
  ...(source.is_default && { is_default: true }),
  ...(source.is_public && { is_public: true }),
});

/** The list in a reply, its coins marked as watched; null when the reply names no list. */
export const normalizeWatchlist = (source: WatchlistSource | null | undefined) => {
  if (!source?.watchlist_id) return null;
  const list = WatchListModel(source);
  return { ...list, coins: modifiedCoinsInWatchList(list.coins) };
};

/** A watchlist among others. */
export type WatchListsItemModel = {
  /** What the list itself calls `watchlist_id`. */
  id: Numeric;
  user_id: Numeric;
  name: string;
  created_date: string;
  like_count: number;
  user_liked: boolean;
  items_count: number;
  images: string[];
  is_default: boolean;
  is_public: boolean;
};

export type WatchlistItemSource = { [Field in keyof WatchListsItemModel]?: WatchListsItemModel[Field] | null };

export const WatchListsItemModel = (source: WatchlistItemSource): WatchListsItemModel => ({
  id: source.id || '',
  user_id: source.user_id || '',
  name: source.name || '',
  created_date: source.created_date || '',
  like_count: source.like_count || 0,
  user_liked: source.user_liked || false,
  items_count: source.items_count || 0,
  images: source.images || [],
  is_default: source.is_default || false,
  is_public: source.is_public || false,
});

declare module '@/ui/navigation/routes' {
  // what the pages about a watchlist receive
  interface RouteRecords {
    watchlist: WatchListModel;
  }
}
