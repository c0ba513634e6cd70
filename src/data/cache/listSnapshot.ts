import { storage } from '@/core/storage/storage';

import { readRecord } from '../requests/readers';
import { readCachedJson, writeCachedJson } from './snapshots';

/** A list as it was last fetched. */
export type ListSnapshot<Item> = {
  items: Item[];
  /** In milliseconds. */
  updatedAt: number;
};

/** The kept list; removed when it holds anything that is no item. */
export const readListSnapshot = <Item>(
  key: string,
  isItem: (item: unknown) => boolean = () => true,
): ListSnapshot<Item> | undefined => {
  const stored = readCachedJson(key);
  if (stored === undefined) return undefined;
  const { items, updatedAt } = readRecord(stored);
  if (Array.isArray(items) && typeof updatedAt === 'number' && updatedAt >= 0 && items.every(isItem)) {
    return { items: items as Item[], updatedAt };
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
