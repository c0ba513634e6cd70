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

test.each([
  ['specks are no profit', { usd: -1.7e-11, irt: 0.7 }, { usd: 0, irt: 0 }],
  ['specks of texts neither', { usd: '1.4e-9', irt: '-0.00000016' }, { usd: 0, irt: 0 }],
  ['a small holding may have earned little', { usd: -0.0007, irt: -84 }, { usd: -0.0007, irt: -84 }],
  ['each currency has its own', { usd: 0, irt: 150_000 }, { usd: 0, irt: 150_000 }],
])('%s', (_what, sent, read) => {
  const total = { total_spent_usd: '168', pnl_usd: sent.usd, pnl_irt: sent.irt };
  const percent = { pnl_usd_percentage: -0.01, pnl_irt_percentage: 2 };
  const portfolio = normalizePortfolio({ id: 5, ...total, assets: [{ ...asset, ...total, ...percent }] });
  expect(portfolio).toMatchObject({ pnl_usd: read.usd, pnl_irt: read.irt });
  expect(portfolio?.assets[0]).toMatchObject({
    pnl_usd: read.usd,
    pnl_usd_percentage: read.usd && -0.01,
    pnl_irt: read.irt,
    pnl_irt_percentage: read.irt && 2,
  });
});

test.each([null, [], { status: 'success', data: null }, { id: '' }])('takes %j for no portfolio', (sent) => {
  expect(normalizePortfolio(sent)).toBeNull();
});
