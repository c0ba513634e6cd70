import { getProfit, getValue } from './portfolioFigures';

test.each([
  [{ pnl_usd: 5, pnl_irt: 600_000, total_spent_usd: 50 }, ['$5', '۶۰۰ هزار ت', '10.0%']],
  [{ pnl_usd: 0, pnl_irt: 0, total_spent_usd: 0 }, ['$0', '۰ ت', '0.00%']],
  [{ pnl_usd: 5, total_spent_usd: 50 }, ['$5', '—', '10.0%']],
  [{ pnl_usd: 5 }, ['$5', '—', '—']],
  [{ total_spent_usd: 50 }, ['—', '—', '—']],
])('the profit of %j reads %j', (portfolio, texts) => {
  const { usdPrice, tomanPrice, percentChange } = getProfit(portfolio);
  expect([usdPrice, tomanPrice, percentChange]).toEqual(texts);
});

test('a value that nobody has told is none of 0', () => {
  expect(getValue({ value_irt: 0 })).toEqual({ usdPrice: '—', tomanPrice: '۰ ت' });
});
