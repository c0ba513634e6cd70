import { canSell, compareWithNow, getProfitPercent, getShares, getUnits } from './arithmetic';

const prices = { price: '50000', rate: 120_000 };

test.each([
  ['100', 'usd', prices, 0.002],
  ['6000000', 'toman', prices, 0.001],
  ['0.123456789012345678', 'coin', prices, 0.12345678901234568],
  [1e12, 'usd', { price: '0.00000001', rate: 1 }, 1e20],
  ['100', 'usd', { price: 0, rate: 120_000 }, undefined],
  ['100', 'toman', { price: 5, rate: undefined }, undefined],
  ['0.5', 'coin', { price: undefined, rate: undefined }, 0.5],
] as const)('%s in %s at %j buys %s units', (total, unit, at, units) => {
  expect(getUnits(total, unit, at)).toBe(units);
});

test.each([
  { amount: 0.8, held: 0.7, formerSale: 0.1, can: true },
  { amount: '0.123456789012345678', held: '0.123456789012345678', can: true },
  { amount: 1e12, held: '1000000000000', can: true },
  { amount: 1e12 + 1, held: '1000000000000', can: false },
  { amount: 4, held: 0, formerSale: '4', can: true },
  { amount: 5, held: 0, formerSale: '4', can: false },
  { amount: 1, held: undefined, can: false },
])('selling $amount of $held and a former sale of $formerSale: $can', ({ amount, held, formerSale, can }) => {
  expect(canSell(amount, held, formerSale)).toBe(can);
});

test('compares a trade with today, also after everything has been sold', () => {
  const trade = {
    amount: '2',
    unit_price_usd: '100',
    usd_irt_rate: 50_000,
    total_price_usd: 200,
    total_price_irt: '10000000',
  };
  const today = {
    price: { past: 100, now: 150 },
    tomanPrice: { past: 5_000_000, now: 9_000_000 },
    total: { past: 200, now: 300 },
    tomanTotal: { past: 10_000_000, now: 18_000_000 },
    dollar: { past: 50_000, now: 60_000 },
  };
  expect(compareWithNow(trade, { amount: '4', value_usd: 600, value_irt: '36000000' })).toEqual(today);
  expect(compareWithNow(trade, { amount: 0, value_usd: 0, value_irt: 0, usd: '150', toman: 9e6 })).toEqual(today);
  // a small holding, worth half a cent
  expect(compareWithNow(trade, { amount: 0.00003, value_usd: 0, value_irt: 270, usd: 150, toman: 9e6 })).toEqual(today);
});

test('tells the profit in percent of what was spent', () => {
  expect(getProfitPercent('-25', 200)).toBe(-12.5);
  expect(getProfitPercent(5, 0)).toBe(0);
  expect(getProfitPercent(undefined, 200)).toBeUndefined();
  expect(getProfitPercent(5, undefined)).toBeUndefined();
});

test.each([
  { values: [1, '1', 2, 0, undefined, -3], parts: [50, 25, 25], rest: false },
  { values: [1, 2, 3, '4'], parts: [40, 30, 20, 10], rest: false },
  { values: [5, 10, '50', 20, 15], parts: [50, 20, 15, 15], rest: true },
  { values: [0, undefined], parts: [], rest: false },
])('shares of $values', ({ values, parts, rest }) => {
  const shares = getShares(
    values.map((value) => ({ value_usd: value })),
    4,
  );
  expect(shares.map(({ percent }) => percent)).toEqual(parts);
  expect(shares.some(({ asset }) => !asset)).toBe(rest);
});
