/*
 * Checks that remote settings pass through their reader unchanged when well formed, and that
 * missing lists stay undefined.
 */
import { readDynamicValues } from './dynamicValues';
import { findMisread } from './testing/spoilt';

const option = { value: '24h', name: '24 hours', fa_name: '۲۴ ساعت', default: true };
const configuration = {
  search_public_api_key: 'key',
  topics_category_mappings: { تحلیل: 9 },
  market_keys_query: { price_change: [option] },
  fear_greed_translations: [{ name: 'Fear', fa_name: 'ترس', color: '#D28931', range: [21, 40] }],
  reaction_emojies: [{ emoji: 'heart', icon: '' }],
};

test('a spoilt configuration is read without its faults', () => {
  expect(readDynamicValues(configuration)).toEqual(configuration);
  expect(findMisread(readDynamicValues, configuration)).toEqual([]);
});

test('a missing list is not an empty one', () => {
  // The reader does set these keys, to undefined, which `toEqual` treats as absent; an empty array
  // here would fail.
  expect(readDynamicValues({ search_collections: null, breaking_news_sort: 'none' })).toEqual({});
});
