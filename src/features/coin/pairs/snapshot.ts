import { storage } from '@/core/storage/storage';
import { readCachedJson, readSnapshotTime, writeCachedJson } from '@/data/cache/snapshots';
import { readList, readNumber, readRecord } from '@/data/requests/readers';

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

export const persistCoinPairsFirstPage = (key: CoinPairsKey, page: CoinPairsPage) =>
  writeCachedJson(getStorageKey(key), { ...page, updatedAt: Date.now() } satisfies Snapshot);
