/*
 * Pins the texts drawn from an exchange's record: its team size, its four figures and its links.
 * Apart from the team sizes, which go straight to the formatter, raw values pass through
 * `ExchangeDetailModel` first, so the expectations cover reading and formatting together.
 */
import { en } from '@/core/language/en';
import { fa } from '@/core/language/fa';

import { ExchangeDetailModel } from '../models';
import { describeExchange, findExchangeAddress, formatTeamSize, listExchangeLinks } from './facts';

// Only two filled parts around a hyphen make a range. '-100' splits into an empty part and '100',
// so it stays whole, between the isolating characters U+2068 and U+2069 that hold its sign in
// place in right-to-left text.
test.each([
  [' 50 - 100 ', '50 to 100 employees', '۵۰ الی ۱۰۰ نفر'],
  ['1', '\u20681\u2069 employee', '\u2068۱\u2069 نفر'],
  ['200+', '\u2068200+\u2069 employees', '\u2068۲۰۰+\u2069 نفر'],
  ['-100', '\u2068-100\u2069 employees', '\u2068-۱۰۰\u2069 نفر'],
  ['  ', '', ''],
  [undefined, '', ''],
])('a team of %j', (size, english, persian) => {
  expect(formatTeamSize(size, 'en', en)).toBe(english);
  expect(formatTeamSize(size, 'fa', fa)).toBe(persian);
});

/**
 * Leaves out the labels and `isToman`, so each expected pair is a value and its caption.
 */
const getFigures = (sent: object) =>
  describeExchange(ExchangeDetailModel(sent), 'en', en).map(({ value, caption }) => [value, caption]);

test('an exchange in figures', () => {
  const meta = { maker_fee: 0.2, taker_fee: '0.1' };
  const sent = { volume: '1200000', volume_irt: 1.2e11, liquidity: 5000, asset_count: '1350', pair_count: 20, meta };
  expect(getFigures(sent)).toEqual([
    ['$1.20M', '120B Toman'],
    ['$5.00K', undefined],
    ['0.2% to 0.1%', 'Maker / Taker'],
    ['1,350', '20 pairs'],
  ]);
});

test('an exchange of which nothing is known', () => {
  // The toman volume of 5 stays hidden because no dollar volume goes with it.
  expect(getFigures({ volume: 0, volume_irt: 5, asset_count: 0, meta: { maker_fee: -1 } })).toEqual([
    ['Unknown', undefined],
    ['Unknown', undefined],
    ['—', undefined],
    ['—', 'crypto assets'],
  ]);
});

test('only web pages are links', () => {
  // The first website lacks a scheme and is passed over for the second, which is trimmed but keeps
  // its capitals.
  const socials = {
    website: ['exchange.test', ' HTTPS://exchange.test/in '],
    fee: ['tel:123'],
    telegram: 'https://t.test/exchange',
  };
  const exchange = ExchangeDetailModel({ id: 1, meta: { socials } });
  expect(findExchangeAddress(exchange, 'website')).toBe('HTTPS://exchange.test/in');
  expect(listExchangeLinks(exchange)).toEqual([{ kind: 'telegram', address: 'https://t.test/exchange' }]);
});
