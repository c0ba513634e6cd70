import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { readCachedJson, writeUserJson } from '@/data/cache/snapshots';
import { readRecord } from '@/data/requests/readers';

import { type NotificationPreferences, parsePreferences } from './models';

const KEY = StorageKeys.ASYNC_NOTIFICATION_PREFERENCES_CACHE;

export const persistNotificationPreferences = (ownerId: string, preferences: NotificationPreferences) => {
  if (ownerId) writeUserJson(KEY, { ownerId, preferences: parsePreferences(preferences) });
};

/** What this phone last knew of the user's preferences. */
export const readNotificationPreferences = (ownerId: string) => {
  const snapshot = ownerId ? readRecord(readCachedJson(KEY)) : {};
  if (!ownerId || snapshot.ownerId !== ownerId) return undefined;
  try {
    return parsePreferences(snapshot.preferences);
  } catch {
    storage.remove(KEY);
    return undefined;
  }
};
