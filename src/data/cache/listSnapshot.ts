import { storage } from '@/core/storage/storage';

import { readList, readRecord } from '../requests/readers';
import { readCachedJson, readSnapshotTime, writeCachedJson } from './snapshots';

/** A list as it was last fetched. */
export type ListSnapshot<Item> = {
  items: Item[];
  /** In milliseconds. */
  updatedAt: number;
};

/** The kept list; removed when it holds anything that is no item. */
export const readListSnapshot = <Item>(
  key: string,
  readItem: (item: unknown) => Item | undefined,
): ListSnapshot<Item> | undefined => {
  const stored = readCachedJson(key);
  if (stored === undefined) return undefined;
  const { items: kept, updatedAt } = readRecord(stored);
  const items = readList(kept, readItem);
  if (Array.isArray(kept) && items.length === kept.length && typeof updatedAt === 'number') {
    return { items, updatedAt: readSnapshotTime(updatedAt) };
  }
  storage.remove(key);
  return undefined;
};

export const writeListSnapshot = (key: string, items: unknown[]) =>
  writeCachedJson(key, { items, updatedAt: Date.now() });

/** Lets a query begin with the kept list. */
export const startWithSnapshot = <Item>(read: () => ListSnapshot<Item> | undefined) => {
  let snapshot: ListSnapshot<Item> | undefined;
  return {
    initialData: () => {
      snapshot = read();
      return snapshot?.items;
    },
    initialDataUpdatedAt: () => snapshot?.updatedAt,
  };
};
