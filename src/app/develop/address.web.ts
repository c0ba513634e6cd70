import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { navigate } from '@/ui/navigation/navigation';
import type { Routes } from '@/ui/navigation/routes';

import type { Address } from './address.types';
import { type DevelopPage, developPages } from './pages';

const { develop = null, open, language, theme, ...params } = Object.fromEntries(new URLSearchParams(location.search));

if (language) storage.set(StorageKeys.ASYNC_CHOOSED_LANGUAGE, language);
if (theme) storage.set(StorageKeys.ASYNC_SYSTEM_THEME_ENABLE, theme);
if (open) {
  if (!storage.get(StorageKeys.ASYNC_CHOOSED_LANGUAGE)) storage.set(StorageKeys.ASYNC_CHOOSED_LANGUAGE, 'fa');
  storage.set(StorageKeys.ASYNC_HIDDEN_INTRO, 'true');
}

/** A value as JSON where it is some: `&showHeader=true`, `&item={"id":5}`. */
const readParam = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

let isOpened = false;

export const address: Address = {
  showsDevelopPages: develop !== null,
  developPage: develop && develop in developPages ? (develop as DevelopPage) : undefined,
  openRoute: () => {
    // the tabs begin anew for another user
    if (isOpened) return;
    isOpened = true;
    const readParams = Object.entries(params).map(([name, text]) => [name, readParam(text)]);
    if (open) navigate(open as keyof Routes, readParams.length ? Object.fromEntries(readParams) : undefined);
  },
};
