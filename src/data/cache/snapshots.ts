import { readStoredJson, writeStoredJson } from '@/core/storage/json';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { readList, readNumber, readText } from '@/data/requests/readers';

/** The snapshots that this run has had to do with. */
const used = new Set<string>();

/**
 * The snapshot a feature stored at an earlier start, removed when it cannot be read. As a query's `initialData` wrap it
 * in a function: React would keep a plain value, and show it to the next user.
 */
export const readCachedJson = (key: string) => {
  used.add(key);
  return readStoredJson(key);
};

/**
 * For copies of what the server has sent, which may go at any time; choices of the user belong to `writeStoredJson`. A
 * record that is read back with the reader of the server's reply keeps the server's names; any other needs a reader of
 * its own for the stored copy.
 */
export const writeCachedJson = (key: string, value: unknown) => {
  used.add(key);
  // an older copy would come back at the next start
  if (!writeStoredJson(key, value)) storage.remove(key);
};

/** When a snapshot was written, in milliseconds. A time to come counts as none: the clock has been set back since. */
export const readSnapshotTime = (value: unknown) => {
  const time = readNumber(value) ?? 0;
  return time > 0 && time <= Date.now() ? time : 0;
};

/** For when something that was stored may have broken the drawing. */
export const dropSnapshots = () => used.forEach(storage.remove);

/** Which snapshots are the signed-in user's. */
const USER_SNAPSHOTS = 'user_snapshots_v1';

/** Earlier versions stored these without noting them there. */
const UNNOTED = [
  'cached_user_profile',
  'cached_default_watchlist',
  'cached_default_portfolio',
  'cached_portfolio_list',
  'cached_user_alarms',
  'cached_loyalty_user',
  StorageKeys.ASYNC_NOTIFICATION_PREFERENCES_CACHE,
];

const readUserSnapshotKeys = () => readList(readStoredJson(USER_SNAPSHOTS), (key) => readText(key) || undefined);

/** For what belongs to the signed-in user: it goes when another one signs in, or nobody does. */
export const writeUserJson = (key: string, value: unknown) => {
  const keys = readUserSnapshotKeys();
  if (!keys.includes(key)) writeStoredJson(USER_SNAPSHOTS, [...keys, key]);
  writeCachedJson(key, value);
};

export const forgetUserSnapshots = () => {
  [...UNNOTED, ...readUserSnapshotKeys()].forEach(storage.remove);
  storage.remove(USER_SNAPSHOTS);
};
