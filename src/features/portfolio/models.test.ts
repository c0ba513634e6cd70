import { normalizePortfolio } from './models';

const asset = { asset_id: '7', symbol: 'BTC', amount: '0.123456789012345678', value_usd: '1250.5', pnl_usd: 'much' };

test('reads a portfolio field by field, however the figures were sent', () => {
  const sent = { id: 5, name: 'Savings', value_usd: '1250.5', assets: [asset, { symbol: 'ETH' }, null] };
  const portfolio = normalizePortfolio(sent);
  expect(portfolio).toMatchObject({ id: '5', name: 'Savings', value_usd: 1250.5, pnl_usd: undefined });
  expect(portfolio?.assets).toHaveLength(1);
  expect(portfolio?.assets[0]).toMatchObject({
    asset_id: 7,
    amount: '0.123456789012345678',
    value_usd: 1250.5,
    pnl_usd: undefined,
    logo: expect.stringMatching(/\/7\/64x64\.png$/) as string,
  });
  // a stored copy reads like a reply
  expect(normalizePortfolio(JSON.parse(JSON.stringify(portfolio)))).toEqual(portfolio);
});

test('a speck that sums have left is no profit, a small one is', () => {
  const total = { id: 5, total_spent_usd: 168, assets: [] };
  expect(normalizePortfolio({ ...total, pnl_usd: -1.7e-11, pnl_irt: 3.7e-9 })).toMatchObject({
    pnl_usd: 0,
    pnl_irt: 0,
  });
  expect(normalizePortfolio({ ...total, pnl_usd: -0.0007 })).toMatchObject({ pnl_usd: -0.0007 });
});

test.each([null, [], { status: 'success', data: null }, { id: '' }])('takes %j for no portfolio', (sent) => {
  expect(normalizePortfolio(sent)).toBeNull();
});
