import { en } from '@/core/language/en';
import { fa } from '@/core/language/fa';

import { GoldPlatformPair, GoldPlatformRecord } from '../models';
import {
  describeRegistration,
  describeTerms,
  formatGoldPlatformPhone,
  getGoldPlatformAssetCards,
  listContacts,
} from './facts';

const read = (sent: object) => GoldPlatformRecord({ id: 1, ...sent })!;

test('terms that the platform leaves to its assets', () => {
  const platform = read({
    country: 'IR',
    requires_kyc: 'false',
    minimum_redemption_mg: 0,
    minimum_purchase_irt: '2000000',
    sell_fee_percent: 0.075,
    founded_at: 1398,
    assets: [
      { id: 1, buy_fee_percent: 0.5, minimum_redemption_mg: 500 },
      { id: 2, buy_fee_percent: 0.3, minimum_redemption_mg: 1000 },
    ],
  });
  expect(describeTerms(platform, 'en', en).map(({ text }) => text)).toEqual([
    'Iran',
    '1,000',
    '2,000,000 Toman',
    '0.50%',
    '0.075%',
    '1398',
  ]);
  expect(describeTerms(read({}), 'fa', fa)).toEqual([]);
});

test('a registration shows only what the app can name', () => {
  const platform = read({
    license_number: 3701,
    license_status: 'constructor',
    custody_model: 'moon',
    legal_name: ' ',
  });
  expect(describeRegistration(platform, en)).toEqual([{ label: 'License number', text: '3701' }]);
});

test.each([
  [' 2191000003 ', '02191000003'],
  ['021-91001001', '021-91001001'],
  ['+982191000003', '+982191000003'],
  ['۲۱۹۱۰۰۰۰۰۳', '02191000003'],
])('the phone number %j', (sent, shown) => {
  expect(formatGoldPlatformPhone(sent)).toBe(shown);
});

test.each([
  [2191000003, '۰۲۱۹۱۰۰۰۰۰۳', 'tel:02191000003'],
  ['۰۲۱ ۹۱۰۰ ۱۰۰۱', '۰۲۱ ۹۱۰۰ ۱۰۰۱', 'tel:02191001001'],
  ['021 9100 1001 - 021 9100 1002', '۰۲۱ ۹۱۰۰ ۱۰۰۱ - ۰۲۱ ۹۱۰۰ ۱۰۰۲', 'tel:02191001001'],
  ['داخلی ۲: ۰۲۱ - ۹۱۰۰۱۰۰۱', 'داخلی \u2068۲\u2069: \u2068۰۲۱ - ۹۱۰۰۱۰۰۱\u2069', 'tel:02191001001'],
  ['ندارد', 'ندارد', undefined],
])('%j is shown in the digits of the language and called in Latin ones', (phone, text, address) => {
  expect(listContacts(read({ phone, email: ' ', address: '  ' }), 'fa', fa)).toEqual([
    { label: 'تلفن', text, address },
  ]);
});

test('assets with their prices, each once, else those of the platform', () => {
  const { assets } = read({ assets: [{ id: 1 }, { id: 2 }] });
  const pairs = [GoldPlatformPair({ base: { id: 3 }, price: 1 })!, GoldPlatformPair({ base: { id: 3 }, price: 2 })!];
  expect(getGoldPlatformAssetCards(assets).map(({ asset }) => asset.id)).toEqual([1, 2]);
  expect(getGoldPlatformAssetCards(assets, pairs)).toEqual([{ asset: pairs[0]!.base, pair: pairs[0] }]);
});
