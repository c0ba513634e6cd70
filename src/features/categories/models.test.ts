/*
 * Checks that the readers of categories cope with damaged replies and refuse entries that are no
 * category.
 */
import { findMisread } from '@/data/testing/spoilt';

import { CategoriesDetailMetaModel, readCategory } from './models';

const category = {
  id: 3,
  name: 'Layer 1',
  fa_name: 'لایه ۱',
  linked_assets: 40,
  top_performing_assets_ids: [5, 6],
  positive_price_change_assets: 7,
  positive_percent_price_change_assets: 70.5,
};
const figures = { count: 40, total_volume: 12.5, best_performing_asset_id: { id: 5, name: 'Solana', logo: 'a' } };

test.each([
  ['category', readCategory, category],
  ['figures of a category', CategoriesDetailMetaModel, figures],
])('a spoilt %s is read without its faults', (_what, read, reply) => {
  expect(findMisread(read, reply)).toEqual([]);
});

// The first four entries have neither a usable id nor a banner, so each gives undefined. The text
// '3' is read as the number 3, and the entry with a banner alone is kept under id 0.
test('what is no category is dropped, but for what is sponsored', () => {
  const banner = { banner_destination: 'https://a.test' };
  expect([null, 'text', {}, { id: 0 }, { id: '3' }, banner].map((entry) => readCategory(entry)?.id)).toEqual([
    ...Array.from({ length: 4 }, () => undefined),
    3,
    0,
  ]);
});
