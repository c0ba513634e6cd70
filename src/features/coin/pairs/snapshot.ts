import { storage } from '@/core/storage/storage';
import { readCachedJson, writeCachedJson } from '@/data/cache/snapshots';
import { isId, readRecord } from '@/data/requests/readers';

import type { CoinPairsKey, CoinPairsPage } from './api';

type Snapshot = CoinPairsPage & {
  /** In ms. */
  updatedAt: number;
};

const getStorageKey = ({ base, quote }: CoinPairsKey) => `coin_pairs_page_one_v3:${base}:${quote ?? 'all'}`;

const isPair = (item: unknown) => {
  const { id, exchange } = readRecord(item);
  return isId(id) && typeof readRecord(exchange).name === 'string';
};

const isSnapshot = (value: unknown): value is Snapshot => {
  const { items, count, updatedAt } = readRecord(value);
  return Array.isArray(items) && items.every(isPair) && Number.isSafeInteger(count) && Number.isFinite(updatedAt);
};

/** The first page as it was last seen. */
export const readCoinPairsSnapshot = (key: CoinPairsKey) => {
  const storageKey = getStorageKey(key);
  const snapshot = readCachedJson(storageKey);
  if (isSnapshot(snapshot)) return snapshot;
  if (snapshot !== undefined) storage.remove(storageKey);
  return undefined;
};

export const persistCoinPairsFirstPage = (key: CoinPairsKey, page: CoinPairsPage) =>
  writeCachedJson(getStorageKey(key), { ...page, updatedAt: Date.now() } satisfies Snapshot);
