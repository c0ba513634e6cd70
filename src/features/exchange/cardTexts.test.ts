import {
  getGoldPlatformAssets,
  getGoldPlatformBadges,
  getGoldPlatformFee,
  getGoldPlatformName,
} from '@/features/goldPlatforms';

import { formatCount, getExchangeBadges, getExchangeFee } from './cardTexts';

test.each([
  [{ maker_fee: 0.2, taker_fee: 0.1 }, '0.1%–0.2%'],
  [{ maker_fee: '0.2', taker_fee: 0.2 }, '0.2%'],
  [{ maker_fee: 0.12345 }, '0.12%'],
  [{ maker_fee: ' ', taker_fee: -1 }, '—'],
  [undefined, '—'],
])('the fee of an exchange with %j', (meta, text) => {
  expect(getExchangeFee({ meta }, 'en')).toBe(text);
});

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
  expect(getGoldPlatformFee(platform, 'en')).toBe(text);
});

test('badges and counts', () => {
  expect(getExchangeBadges({ country: 'IR', service_to_ir: true })).toEqual(['services', 'no-kyc']);
  expect(getExchangeBadges({ country: '' })).toEqual([]);
  expect(getGoldPlatformBadges({ capabilities: ['physical_delivery'], requires_kyc: false })).toHaveLength(2);
  expect(getGoldPlatformBadges({})).toEqual([]);
  expect([formatCount(1234, 'en'), formatCount('350', 'fa'), formatCount(undefined, 'en')]).toEqual([
    '1,234',
    '۳۵۰',
    '—',
  ]);
});

test('the assets of a gold platform in the language of the app', () => {
  const assets = [
    { id: 1, name: 'Coin', fa_name: 'سکه', display_name: 'سکه امامی' },
    { id: 2 },
    { id: 3, name: 'Silver' },
  ];
  expect(getGoldPlatformAssets({ assets }, 'fa')).toBe('سکه امامی، Silver');
  expect(getGoldPlatformAssets({ assets }, 'en')).toBe('Coin, Silver');
});

test('a gold platform of which little is known has a card all the same', () => {
  const platform = { id: 1, name: null, fa_name: null, capabilities: null, assets: null };
  expect(getGoldPlatformName(platform, 'fa')).toBe('');
  expect(getGoldPlatformBadges(platform)).toEqual([]);
  expect(getGoldPlatformFee(platform, 'fa')).toBe('—');
  expect(getGoldPlatformAssets(platform, 'fa')).toBe('');
});
