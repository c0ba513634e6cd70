/*
 * Wraps the watchlist endpoints, one function per request, and turns most replies into models
 * before callers see them. Replies with a whole list pass through `normalizeWatchlist`, rows and
 * newly created lists through `WatchListsItemModel`. The reads of a single list and of a page also
 * hand on `meta` beside the data. Ordering and liking resolve with the reply as it comes, and a
 * failed deletion goes through `acceptGone` first.
 */
import { acceptGone } from '@/data/requests/errors';
import { Delet, Get, Patch, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';
import { readRows } from '@/data/requests/readers';

import { normalizeWatchlist, WatchListsItemModel } from './models';

type Id = number | string;
type Coins = { assets: number[] };

/** A mark that is left out stays as it is. */
export type WatchlistFields = { name: string; is_default?: boolean; is_public?: boolean };

export type CollectionOptions = { ownerId?: Id; search?: string; sort?: string; isPublic?: boolean };

/**
 * Every address with a list's id is built here, so that the id passes through `pathSegment` before
 * it joins the path.
 */
const pathOf = (watchlistId: Id) => `/watchlist/${pathSegment(watchlistId)}`;

type Reply = { data: unknown };

/** The changed list; null when the reply names none. */
const readChangedList = async (reply: Promise<Reply>) => normalizeWatchlist((await reply).data);

const readNewItem = async (reply: Promise<Reply>) => WatchListsItemModel((await reply).data);

/** Fails with status 404 for a user who has never had one. */
export const apiGetDefaultWatchlist = async () => {
  const options = { url: '/watchlist', query: { is_default: true }, hasPrices: true, priority: RequestPriority.HIGH };
  const { data, meta } = await Get(options).promise;
  return { data: normalizeWatchlist(data), meta };
};

type Detail = { watchlistId: Id; isPublic?: boolean };

/**
 * `isPublic` is off by default here but on in `apiGetWatchlistCollection`; a caller who wants
 * somebody's public list must say so.
 */
export const apiGetWatchlistDetail = async ({ watchlistId, isPublic = false }: Detail) => {
  const { data, meta } = await Get({ url: pathOf(watchlistId), isPublic, hasPrices: true }).promise;
  return { data: normalizeWatchlist(data), meta };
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
  // Options without a value are not sent as keys. The owner is compared with undefined, so an id
  // of 0 would still be sent, whereas an empty `search` or `sort` is dropped: page 1, owner 7 and
  // an empty search give `{ page: 1, owner_id: 7, user_id: 7 }`.
  const query = {
    page,
    ...(ownerId !== undefined && { owner_id: ownerId, user_id: ownerId }),
    ...(search && { search }),
    ...(sort && { sort }),
  };
  const { data, meta } = await Get({ url: '/watchlist', query, isPublic, signal }).promise;
  // Anything but an array rejects the promise, so a malformed reply is not mistaken for an empty
  // page.
  if (!Array.isArray(data)) throw new Error('Invalid watchlist collection');
  return { data: readRows(data, WatchListsItemModel), meta };
};

/** The first of the user's own lists: as many as people have. */
export const apiGetOwnWatchlists = async (signal?: AbortSignal) =>
  (await apiGetWatchlistCollection({ page: 1, isPublic: false, signal })).data;

/**
 * Does not return the reordered list as a model, unlike the adding and removing of coins below.
 */
export const apiUpdateWatchlistOrder = ({ watchlistId, assets }: { watchlistId: Id } & Coins) =>
  Patch({ url: `${pathOf(watchlistId)}/items/order`, body: { assets } }).promise;

export const apiAddCoins = ({ watchlistId, assets }: { watchlistId: Id } & Coins) =>
  readChangedList(Post({ url: `${pathOf(watchlistId)}/add-coin`, body: { assets } }).promise);

export const apiRemoveCoins = ({ watchlistId, assets }: { watchlistId: Id } & Coins) =>
  readChangedList(Delet({ url: `${pathOf(watchlistId)}/remove-coin`, body: { assets } }).promise);

/** Serves users without a default list too. */
export const apiAddCoinsToDefault = ({ assets }: Coins) =>
  readChangedList(Post({ url: '/watchlist/default-list/add-coins', body: { assets } }).promise);

export const apiCreateDefaultWatchlist = ({ assets }: Coins) =>
  readChangedList(Post({ url: '/watchlist/default/add', body: { assets } }).promise);

export const apiCreateWatchlist = (body: WatchlistFields) => readNewItem(Post({ url: '/watchlist', body }).promise);

export const apiEditWatchlist = ({ watchlistId, body }: { watchlistId: Id; body: WatchlistFields }) =>
  readChangedList(Patch({ url: pathOf(watchlistId), body }).promise);

/**
 * Only a rejection reaches `acceptGone`, which then decides whether the deletion still fails for
 * the caller.
 */
export const apiDeleteWatchlist = (watchlistId: Id) => Delet({ url: pathOf(watchlistId) }).promise.catch(acceptGone);

export const apiLikeWatchlist = ({ watchlistId, liked }: { watchlistId: Id; liked: boolean }) =>
  Post({ url: `${pathOf(watchlistId)}/like`, body: { liked } }).promise;

/**
 * A copy starts out private and not as the default, whatever the public list was; only its name is
 * up to the caller.
 */
export const apiCloneWatchlist = ({ name, publicListId }: { name: string; publicListId: Id }) => {
  const body = { name, is_default: false, is_public: false, public_list_id: publicListId };
  return readNewItem(Post({ url: '/watchlist/clone', body }).promise);
};
