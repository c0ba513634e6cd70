import { createMMKV } from 'react-native-mmkv';

// Everything users have stored lives under this name: another one would start them from nothing.
const store = createMMKV({ id: 'qevlora' });

/** Texts that survive restarts; served from memory, so fit for reads while rendering. */
export const keyValue = {
  get: (key: string) => store.getString(key),
  set: (key: string, text: string) => store.set(key, text),
  remove: (key: string) => void store.remove(key),
};
