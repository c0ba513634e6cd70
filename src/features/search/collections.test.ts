/*
 * Pins how a configured list of unknown shape becomes the ordered specs to search: the default
 * list for each language, the accepted spellings of an entry, and which entries are dropped.
 */
import { resolveSearchCollections } from './collections';

const list = (configured: unknown, language: 'fa' | 'en' = 'fa') =>
  resolveSearchCollections(configured, language).map(({ collection }) => collection);

it('searches everything in Persian and what there is in English', () => {
  expect(list(null)).toEqual(['asset', 'news', 'article', 'idea', 'exchange', 'gold-platforms']);
  expect(list(null, 'en')).toEqual(['asset', 'exchange', 'gold-platforms']);
  // An empty array is a list in its own right, so it does not fall back to the built-in names as
  // null does.
  expect(list([])).toEqual([]);
});

it.each([
  ['idea', { collection: 'idea', preset: 'idea' }],
  [
    { key: 'news', preset: ' fresh ' },
    { collection: 'news', preset: 'fresh' },
  ],
  [
    { name: 'asset', preset: ' ', fa_title: ' ', fa_name: ' ارزها ' },
    { preset: 'asset', title: 'ارزها' },
  ],
  [{ name: 'asset', title: { fa: 'ارزها' } }, { title: 'ارزها' }],
  [{ name: 'asset', en_title: 'Coins' }, { title: undefined }],
])('reads the collection %j', (entry, spec) => {
  expect(resolveSearchCollections([entry], 'fa')).toMatchObject([spec]);
});

it('takes the first entry of a collection, and none that it does not know', () => {
  const configured = [
    'news',
    { collection: 'news', preset: 'x' },
    'users',
    { collection_name: 7, collection: 'asset' },
  ];
  // The plain 'news' comes first and so decides the preset. The 7 is not null, so the reading
  // stops at collection_name and never reaches 'asset'.
  expect(resolveSearchCollections(configured, 'fa')).toEqual([{ collection: 'news', preset: 'news' }]);
});
