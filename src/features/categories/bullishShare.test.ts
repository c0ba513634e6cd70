import { getCategoryBullishPercent } from './bullishShare';
import { readCategory } from './models';

const counts = { positive_price_change_assets: 7, negative_price_change_assets: 3 };

test.each([
  ['the counts', counts, 70],
  ['no coin that moved', { positive_price_change_assets: 0, negative_price_change_assets: 0 }, undefined],
  ['nothing', {}, undefined],
  ['a share above all', { ...counts, positive_percent_price_change_assets: 123.456 }, 100],
  ['a share below none', { ...counts, positive_percent_price_change_assets: -5 }, 0],
  ['a long share', { positive_percent_price_change_assets: 91.3793 }, 91.38],
  ['a share sent as text', { ...counts, positive_percent_price_change_assets: '12' }, 70],
])('the bullish share from %s', (_from, fields, share) => {
  expect(getCategoryBullishPercent(readCategory({ id: 1, ...fields })!)).toBe(share);
});
