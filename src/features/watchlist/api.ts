import { Delet, Get, Patch, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';
import { readRecord } from '@/data/requests/readers';

import type { WatchlistItemSource, WatchlistSource } from './models';

type Id = number | string;
type Coins = { assets: number[] };

export type WatchlistFields = { name: string; is_default: boolean; is_public: boolean };

export type CollectionOptions = { ownerId?: Id; search?: string; sort?: string; isPublic?: boolean };

const pathOf = (watchlistId: Id) => `/watchlist/${pathSegment(watchlistId)}`;

/** Fails with status 404 for a user who has never had one. */
export const apiGetDefaultWatchlist = () =>
  Get<WatchlistSource>({ url: '/watchlist', query: { is_default: true }, priority: RequestPriority.HIGH }).promise;

export const apiGetWatchlistDetail = ({ watchlistId, isPublic = false }: { watchlistId: Id; isPublic?: boolean }) =>
  Get<WatchlistSource>({ url: pathOf(watchlistId), isPublic }).promise;

const hasId = (item: unknown) => {
  const { id } = readRecord(item);
  return typeof id === 'number' || (typeof id === 'string' && id !== '');
};

/** One page of the public lists or, with `isPublic` off, of the user's own. */
export const apiGetWatchlistCollection = async ({
  page,
  ownerId,
  search,
  sort,
  isPublic = true,
  signal,
}: CollectionOptions & { page: number; signal?: AbortSignal }) => {
  const query = {
    page,
    ...(ownerId !== undefined && { owner_id: ownerId, user_id: ownerId }),
    ...(search && { search }),
    ...(sort && { sort }),
  };
  const { data, meta } = await Get<WatchlistItemSource[]>({ url: '/watchlist', query, isPublic, signal }).promise;
  if (!Array.isArray(data) || !data.every(hasId)) throw new Error('Invalid watchlist collection');
  return { data, meta };
};

export const apiUpdateWatchlistOrder = ({ watchlistId, assets }: { watchlistId: Id } & Coins) =>
  Patch({ url: `${pathOf(watchlistId)}/items/order`, body: { assets } }).promise;

export const apiAddCoins = ({ watchlistId, assets }: { watchlistId: Id } & Coins) =>
  Post<WatchlistSource>({ url: `${pathOf(watchlistId)}/add-coin`, body: { assets } }).promise;

export const apiRemoveCoins = ({ watchlistId, assets }: { watchlistId: Id } & Coins) =>
  Delet<WatchlistSource>({ url: `${pathOf(watchlistId)}/remove-coin`, body: { assets } }).promise;

/** Serves users without a default list too. */
export const apiAddCoinsToDefault = ({ assets }: Coins) =>
  Post<WatchlistSource>({ url: '/watchlist/default-list/add-coins', body: { assets } }).promise;

export const apiCreateDefaultWatchlist = ({ assets }: Coins) =>
  Post<WatchlistSource>({ url: '/watchlist/default/add', body: { assets } }).promise;

export const apiCreateWatchlist = (body: WatchlistFields) =>
  Post<WatchlistItemSource>({ url: '/watchlist', body }).promise;

export const apiEditWatchlist = ({ watchlistId, body }: { watchlistId: Id; body: WatchlistFields }) =>
  Patch<WatchlistSource>({ url: pathOf(watchlistId), body }).promise;

export const apiDeleteWatchlist = (watchlistId: Id) => Delet({ url: pathOf(watchlistId) }).promise;

export const apiLikeWatchlist = ({ watchlistId, liked }: { watchlistId: Id; liked: boolean }) =>
  Post({ url: `${pathOf(watchlistId)}/like`, body: { liked } }).promise;

export const apiCloneWatchlist = ({ name, publicListId }: { name: string; publicListId: Id }) => {
  const body = { name, is_default: false, is_public: false, public_list_id: publicListId };
  return Post<WatchlistItemSource>({ url: '/watchlist/clone', body }).promise;
};
