/*
 * Checks which language the provider starts with for a given stored choice, and that switching
 * swaps the table of texts. An unknown code such as "de" falls back to Persian.
 */
import { act, render } from '@testing-library/react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

import { en } from './en';
import { fa } from './fa';
import { LanguageProvider, useTranlator } from './language';

const key = StorageKeys.ASYNC_CHOOSED_LANGUAGE;

test.each([
  [undefined, 'fa'],
  ['en', 'en'],
  ['de', 'fa'],
])('with %s stored the app speaks %s and leaves the store alone', async (stored, language) => {
  if (stored) storage.set(key, stored);
  else storage.remove(key);
  // Filled by the small component below at each render, so the checks after a switch see the
  // current record.
  let translator!: ReturnType<typeof useTranlator>;
  const Reader = () => {
    translator = useTranlator();
    return null;
  };
  await render(
    <LanguageProvider>
      <Reader />
    </LanguageProvider>,
  );
  expect(translator.language).toBe(language);
  // The fallback is not written back: an empty store stays empty, and "de" stays "de".
  expect(storage.get(key)).toBe(stored);

  await act(async () => translator.setLanguage('en'));
  expect(translator.value).toBe(en);
  await act(async () => translator.setLanguage('fa'));
  expect(translator.value).toBe(fa);
});
