import { formatCount, getExchangeBadges, getExchangeFee } from './cardTexts';

test.each([
  [{ maker_fee: 0.2, taker_fee: 0.1 }, '0.1%–0.2%'],
  [{ maker_fee: '0.2', taker_fee: 0.2 }, '0.2%'],
  [{ maker_fee: 0.12345 }, '0.123%'],
  [{ maker_fee: 0.004, taker_fee: 0.075 }, '0.004%–0.075%'],
  [{ maker_fee: 0.1001, taker_fee: 0.1 }, '0.1%'],
  [{ maker_fee: ' ', taker_fee: -1 }, '—'],
  [undefined, '—'],
])('the fee of an exchange with %j', (meta, text) => {
  expect(getExchangeFee({ meta }, 'en')).toBe(text);
});

test('badges and counts', () => {
  expect(getExchangeBadges({ country: 'IR', service_to_ir: true })).toEqual(['services', 'no-kyc']);
  expect(getExchangeBadges({ country: '' })).toEqual([]);
  expect([formatCount(1234, 'en'), formatCount('350', 'fa'), formatCount(undefined, 'en')]).toEqual([
    '1,234',
    '۳۵۰',
    '—',
  ]);
});
