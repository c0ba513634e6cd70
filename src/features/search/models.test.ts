/*
 * Checks that the names read from a gold platform's document lead to the expected label in each
 * language.
 */
import { getLocalizedLabel } from '@/core/language/labels';
import type { Language } from '@/core/language/language';

import { readHits } from './models';

// The display_name only fills a gap: it stands in for a missing fa_name, but in English the name
// 'Goldy' wins over it.
it.each<[Language, object, string]>([
  ['fa', { name: 'Goldy', fa_name: 'گلدی', display_name: 'پلتفرم گلدی' }, 'گلدی'],
  ['fa', { name: 'Goldy', display_name: 'پلتفرم گلدی' }, 'پلتفرم گلدی'],
  ['en', { name: 'Goldy', display_name: 'پلتفرم گلدی' }, 'Goldy'],
])('calls a gold platform in %s as its page does: %j', (language, names, name) => {
  const [platform] = readHits('gold-platforms', [{ document: { gold_platform_id: 1, ...names } }]);
  expect(getLocalizedLabel(platform, language)).toBe(name);
});
