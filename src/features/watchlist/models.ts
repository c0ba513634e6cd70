import { type CoinModel, readCoins } from '@/data/coins/coin';
import { type Numeric, readFigure } from '@/data/coins/numeric';
import { readFlag, readId, readKey, readNumber, readRecord, readText, readTexts } from '@/data/requests/readers';

import { modifiedCoinsInWatchList } from './sorting';

const periods = ['1h', '24h', '7d', '30d', '3m'] as const;

type ByPeriod<Value> = Record<(typeof periods)[number], Value>;
type CoinName = { name: string; slug: string; symbol: string };

const readByPeriod = <Value>(record: unknown, read: (value: unknown) => Value) => {
  const sent = readRecord(record);
  return Object.fromEntries(periods.map((period) => [period, read(sent[period])])) as ByPeriod<Value>;
};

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

const readCoinName = (value: unknown): CoinName => {
  const { name, slug, symbol } = readRecord(value);
  return { name: readText(name), slug: readText(slug), symbol: readText(symbol) };
};

export const WatchListModel = (source: unknown): WatchListModel => {
  const sent = readRecord(source);
  const owner = readRecord(sent.owner);
  const ownerId = readId(owner.user_id);
  return {
    watchlist_id: readKey(sent.watchlist_id) ?? '',
    name: readText(sent.name),
    created_date: readText(sent.created_date),
    items_count: readNumber(sent.items_count) ?? 0,
    user_liked: readFlag(sent.user_liked),
    like_count: readNumber(sent.like_count) ?? 0,
    images: readTexts(sent.images),
    volume: readFigure(sent.volume) ?? '',
    market_cap: readFigure(sent.market_cap) ?? '',
    price_change_percent: readByPeriod(sent.price_change_percent, (change) => readFigure(change) ?? ''),
    most_loss: readByPeriod(sent.most_loss, readCoinName),
    most_profitable: readByPeriod(sent.most_profitable, readCoinName),
    coins: readCoins(sent.coins),
    ...(ownerId && { owner: { user_id: ownerId, display_name: readText(owner.display_name) } }),
    ...(readFlag(sent.is_default) && { is_default: true }),
    ...(readFlag(sent.is_public) && { is_public: true }),
  };
};

/** The list in a reply, its coins marked as watched; null when the reply names no list. */
export const normalizeWatchlist = (source: unknown) => {
  const list = WatchListModel(source);
  return list.watchlist_id ? { ...list, coins: modifiedCoinsInWatchList(list.coins) } : null;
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

/** Undefined for a record without an id. */
export const WatchListsItemModel = (source: unknown): WatchListsItemModel | undefined => {
  const sent = readRecord(source);
  const id = readKey(sent.id);
  if (!id) return undefined;
  return {
    id,
    user_id: readKey(sent.user_id) ?? '',
    name: readText(sent.name),
    created_date: readText(sent.created_date),
    like_count: readNumber(sent.like_count) ?? 0,
    user_liked: readFlag(sent.user_liked),
    items_count: readNumber(sent.items_count) ?? 0,
    images: readTexts(sent.images),
    is_default: readFlag(sent.is_default),
    is_public: readFlag(sent.is_public),
  };
};

/** What a row among others tells of a list, until the list itself has come. */
export const getItemWatchlist = (item: { id: Numeric }) => WatchListModel({ ...item, watchlist_id: item.id });

declare module '@/ui/navigation/routes' {
  // what the pages about a watchlist receive
  interface RouteRecords {
    watchlist: WatchListModel;
  }
}
