import { keyValue } from '@/platform/keyValue';

/** The app's one store. An absent key reads as undefined. */
export const storage = {
  get: (key: string): string | undefined => keyValue.get(key),
  set: (key: string, text: string) => keyValue.set(key, text),
  remove: (key: string) => keyValue.remove(key),
};
