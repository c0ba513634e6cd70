import { storage } from '@/core/storage/storage';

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

export const writeCachedJson = (key: string, value: unknown) => storage.set(key, JSON.stringify(value));
