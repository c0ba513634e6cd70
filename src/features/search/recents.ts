/*
 * Keeps the coins opened from the search as JSON in the storage, the oldest first. Stored entries
 * pass through readRecent on each read, so one without a readable id drops out.
 */
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { readCachedJson, writeCachedJson } from '@/data/cache/snapshots';
import { readId, readList, readRecord, readText } from '@/data/requests/readers';

export type RecentCoin = { id: number; symbol: string; logo: string };

const readRecent = (value: unknown): RecentCoin | undefined => {
  const sent = readRecord(value);
  const id = readId(sent.id);
  return id === undefined ? undefined : { id, symbol: readText(sent.symbol), logo: readText(sent.logo) };
};

/** The coins that were opened from the search, the first one first. */
export const readRecents = () => readList(readCachedJson(StorageKeys.ASYNC_RECENT_SEARCH), readRecent);

export const addRecent = (coin: { id: number }) => {
  const recents = readRecents();
  // A coin that is opened again keeps its former place and is not moved to the end.
  if (recents.some(({ id }) => id === coin.id)) return;
  // Passing the coin through readRecent cuts it down to id, symbol and logo, so the prices of a
  // search row are not stored.
  writeCachedJson(StorageKeys.ASYNC_RECENT_SEARCH, [...recents, readRecent(coin)]);
};

export const clearRecents = () => storage.remove(StorageKeys.ASYNC_RECENT_SEARCH);
