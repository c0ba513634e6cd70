/*
 * Checks the card texts and two models against small handwritten answers. `read` passes each
 * partial object through the model first, so the text functions meet what the model makes of
 * missing and null fields, not the raw data. The last test sends fuller records, expects every
 * sent field back, and expects `findMisread` to report nothing.
 */
import { findMisread } from '@/data/testing/spoilt';

import { getGoldPlatformAssets, getGoldPlatformBadges, getGoldPlatformFee, getGoldPlatformName } from './cardTexts';
import { GoldPlatformPair, GoldPlatformRecord } from './models';

const read = (sent: object) => GoldPlatformRecord({ id: 1, ...sent })!;

// Covers a range of two fees, a lone fee of zero, which is a fee and not a gap, the fallback to
// the assets, and a platform with no fee at all.
test.each([
  [{ buy_fee_percent: 1, sell_fee_percent: 0.5 }, '0.5%–1%'],
  [{ sell_fee_percent: 0 }, '0%'],
  [
    {
      assets: [
        { id: 1, buy_fee_percent: 1, sell_fee_percent: 0.25 },
        { id: 2, buy_fee_percent: 0.5 },
      ],
    },
    '0.25%–1%',
  ],
  [{}, '—'],
])('the fee of a gold platform with %j', (platform, text) => {
  expect(getGoldPlatformFee(read(platform), 'en')).toBe(text);
});

test('badges', () => {
  expect(getGoldPlatformBadges(read({ capabilities: ['physical_delivery'], requires_kyc: false }))).toHaveLength(2);
  expect(getGoldPlatformBadges(read({}))).toEqual([]);
});

test('the assets of a gold platform in the language of the app', () => {
  // In 'fa' the first asset goes by its `display_name`, the third falls back to `name`, and the
  // second, with no name, leaves no empty place in the list.
  const assets = [
    { id: 1, name: 'Coin', fa_name: 'سکه', display_name: 'سکه امامی' },
    { id: 2 },
    { id: 3, name: 'Silver' },
  ];
  expect(getGoldPlatformAssets(read({ assets }), 'fa')).toBe('سکه امامی، Silver');
  expect(getGoldPlatformAssets(read({ assets }), 'en')).toBe('Coin, Silver');
});

test('a gold platform of which little is known has a card all the same', () => {
  const platform = read({ name: null, fa_name: null, capabilities: null, assets: null });
  expect(getGoldPlatformName(platform, 'fa')).toBe('');
  expect(getGoldPlatformBadges(platform)).toEqual([]);
  expect(getGoldPlatformFee(platform, 'fa')).toBe('—');
  expect(getGoldPlatformAssets(platform, 'fa')).toBe('');
});

const base = { id: 3, name: 'Coin', fa_name: 'سکه', buy_fee_percent: 1, minimum_redemption_mg: 100 };

test.each([
  [GoldPlatformRecord, { ...base, capabilities: ['online_buy'], requires_kyc: true, phone: 'none', assets: [base] }],
  [GoldPlatformPair, { base, price_irt: 9e6, sell_fee_percent: 0.5, updated_at: 1_700_000_000 }],
])('takes over nothing of a wrong kind', (model, sent) => {
  expect(model(sent)).toMatchObject(sent);
  expect(findMisread(model, sent)).toEqual([]);
});
