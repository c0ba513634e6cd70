import { storage } from '@/core/storage/storage';
import { readList, readText } from '@/data/requests/readers';

export const parseCachedJson = (text: string | undefined, onBadContent: () => void): unknown => {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    onBadContent();
    return undefined;
  }
};

/**
 * The snapshot a feature stored at an earlier start, removed when it cannot be read. As a query's `initialData` wrap it
 * in a function: React would keep a plain value, and show it to the next user.
 */
export const readCachedJson = (key: string) => parseCachedJson(storage.get(key), () => storage.remove(key));

/** A full storage costs the stored copy, never the data on screen. */
export const writeCachedJson = (key: string, value: unknown) => {
  try {
    storage.set(key, JSON.stringify(value));
  } catch {
    // an older copy would come back at the next start
    storage.remove(key);
  }
};

/** Which snapshots are the signed-in user's. */
const USER_SNAPSHOTS = 'user_snapshots_v1';

const readUserSnapshotKeys = () => readList(readCachedJson(USER_SNAPSHOTS), (key) => readText(key) || undefined);

/** For what belongs to the signed-in user: it goes when another one signs in, or nobody does. */
export const writeUserJson = (key: string, value: unknown) => {
  const keys = readUserSnapshotKeys();
  if (!keys.includes(key)) writeCachedJson(USER_SNAPSHOTS, [...keys, key]);
  writeCachedJson(key, value);
};

export const forgetUserSnapshots = () => {
  readUserSnapshotKeys().forEach(storage.remove);
  storage.remove(USER_SNAPSHOTS);
};
