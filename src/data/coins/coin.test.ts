/*
 * Checks how loosely typed server rows become coin records: which picture is chosen, which price
 * changes count as sent, and which rows of a list survive. The cases call the readers directly on
 * small literals, so each shows the fallback for a field that is absent or of a wrong kind.
 */
import { findMisread } from '@/data/testing/spoilt';

import { CoinDetailModel, CoinModel, readCoins } from './coin';

it.each([
  [{ type: 'fiat', slug: 'euro', logo: 'sent.png', id: 5 }, /\/assets\/euro\/64x64\.png$/],
  [{ type: 'fiat', logo: 'sent.png', id: 5 }, /^sent\.png$/],
  [{ slug: 'bitcoin', id: 5 }, /\/id\/assets\/5\/64x64\.png$/],
  [{}, /^$/],
])('finds the picture of %j', (source, logo) => expect(CoinModel(source).logo).toMatch(logo));

it('knows which changes were really sent', () => {
  const coin = CoinModel({
    price_change_percent_24h: '0',
    price_change_percent_7d: 0,
    price_change_percent_30d: null,
    price_change_percent_1y: 'abc',
    price_change_percent_1h: 1,
    price_change_percent_irt_ytd: -2,
  });
  // The text '0' counts because it is kept as text and so differs from the fallback 0; the number
  // 0 counts because the sent value itself is 0. Null and 'abc' both fall back to 0 and stay
  // unlisted, and the 1h change belongs to neither list.
  expect(coin.available_price_change_fields).toEqual(['price_change_percent_24h', 'price_change_percent_7d']);
  expect(coin.available_irt_price_change_fields).toEqual(['price_change_percent_irt_ytd']);
  expect(coin.price_change_percent_30d).toBe(0);
});

it('is complete without a source, and passes on into a detail record', () => {
  expect(CoinModel()).toMatchObject({ id: 0, name: '', usd: 0, tags: [], channel: { channel_id: 0, name: '' } });
  // The detail reader builds no logo address itself, so this one must come from the first pass
  // through `CoinModel`.
  expect(CoinDetailModel(CoinModel({ id: 5, usd: '0.52' }))).toMatchObject({
    usd: '0.52',
    logo: expect.stringContaining('/5/64x64.png') as string,
    description: '',
  });
});

it('reads the same from a record that it made itself', () => {
  const coin = CoinModel({ id: 5, price_change_percent_24h: 0, tags: [{ slug: 'stablecoin' }], fa_symbol: 'تتر' });
  // The second pass trusts the lists and `pricedAt` already in the record; otherwise the filled-in
  // zeros would look sent.
  expect(CoinModel(JSON.parse(JSON.stringify(coin)))).toEqual(coin);
});

const sent = {
  id: 5,
  name: 'Tether',
  usd: 1.0001,
  toman: 118_000,
  type: 'coin',
  fa_symbol: 'تتر',
  tags: [{ slug: 'stablecoin' }],
  channel: { channel_id: 3, name: 'Talk' },
  price_change_percent_24h: 0.1,
  description: '<p>A coin</p>',
  verified: true,
  banner_destination: 'https://exchange.test',
  title: 'Buy',
};

it.each([CoinModel, CoinDetailModel])('reads nothing of a wrong kind', (model) => {
  expect(findMisread(model, sent)).toEqual([]);
});

it('keeps the rows that are coins or sponsored', () => {
  const rows = [{ id: '7' }, null, 'row', [], {}, { id: 0 }, { banner_destination: 'https://exchange.test' }];
  // The 0 is the sponsored row, kept for its `banner_destination` although it has no id.
  expect(readCoins(rows).map(({ id }) => id)).toEqual([7, 0]);
  expect(readCoins({ rows })).toEqual([]);
});
