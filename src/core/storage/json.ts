import { storage } from './storage';

/** What the key holds, removed when it cannot be read. */
export const readStoredJson = (key: string): unknown => {
  const text = storage.get(key);
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    storage.remove(key);
    return undefined;
  }
};

export const writeStoredJson = (key: string, value: unknown) => storage.set(key, JSON.stringify(value));
