import { readStoredJson, writeStoredJson } from '@/core/storage/json';
import { storage } from '@/core/storage/storage';
import { readCachedJson, readSnapshotTime, writeCachedJson } from '@/data/cache/snapshots';
import { readList, readNumber, readRecord, readText } from '@/data/requests/readers';

import type { CoinPairsKey, CoinPairsPage } from './api';
import { readCoinPair } from './models';

type Snapshot = CoinPairsPage & {
  /** In ms. */
  updatedAt: number;
};

const getStorageKey = ({ base, quote }: CoinPairsKey) => `coin_pairs_page_one_v3:${base}:${quote ?? 'all'}`;

/** An older copy may lack the names of the exchanges. */
const readStoredPair = (item: unknown) =>
  typeof readRecord(readRecord(item).exchange).name === 'string' ? readCoinPair(item) : undefined;

const readSnapshot = (stored: unknown): Snapshot | undefined => {
  const { items: kept, count: total, updatedAt: time } = readRecord(stored);
  const items = readList(kept, readStoredPair);
  const count = readNumber(total);
  const isWhole = Array.isArray(kept) && items.length === kept.length;
  return isWhole && count !== undefined ? { items, count, updatedAt: readSnapshotTime(time) } : undefined;
};

/** The first page as it was last seen. */
export const readCoinPairsSnapshot = (key: CoinPairsKey) => {
  const storageKey = getStorageKey(key);
  const stored = readCachedJson(storageKey);
  const snapshot = readSnapshot(stored);
  if (stored !== undefined && !snapshot) storage.remove(storageKey);
  return snapshot;
};

/** The keys of the kept pages, the newest first. */
const KEPT = 'coin_pairs_kept_v1';
const MOST_KEPT = 20;

export const persistCoinPairsFirstPage = (key: CoinPairsKey, page: CoinPairsPage) => {
  const storageKey = getStorageKey(key);
  const others = readList(readStoredJson(KEPT), (other) => readText(other) || undefined);
  const kept = [storageKey, ...others.filter((other) => other !== storageKey)];
  kept.splice(MOST_KEPT).forEach(storage.remove);
  writeStoredJson(KEPT, kept);
  writeCachedJson(storageKey, { ...page, updatedAt: Date.now() } satisfies Snapshot);
};
