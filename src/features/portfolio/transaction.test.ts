/*
 * Checks what checkTransaction makes of a filled-in form: the body to send, or the name of the
 * fault. Each case changes one or two fields of a valid purchase or sale, so the result can be
 * traced to that change.
 */
import { type PortfoCoinModel, type TransactionModel } from './models';
import { checkTransaction, type TransactionDraft } from './transaction';

const time = '2025-03-21T10:00:00.000Z';
/**
 * A purchase for 100 dollars at 50,000 a unit, which comes to 0.002 units.
 */
const buy: TransactionDraft = {
  type: 'buy',
  assetId: 1,
  time,
  price: 50_000,
  rate: 100_000,
  amount: '100',
  unit: 'usd',
};
/**
 * Sells 2 units, more than the 1.5 held below, so it is refused unless a test changes something.
 */
const sell: TransactionDraft = { ...buy, type: 'sell', unit: 'coin', amount: '2' };
/**
 * Only the fields that the check reads are filled in, hence the cast.
 */
const holding = { asset_id: 1, amount: '1.5' } as PortfoCoinModel;

// A price of 0 is a gift and differs from a missing one: it is at fault only when the amount is in
// money, which cannot be divided by it.
test.each([
  ['asset', { assetId: undefined }],
  ['time', { time: undefined }],
  ['price', { price: undefined }],
  ['rate', { rate: undefined }],
  ['amount', { amount: '' }],
  ['amount', { amount: '.' }],
  ['amount', { amount: '0' }],
  ['giftInMoney', { price: 0 }],
  ['giftInMoney', { price: 0, unit: 'toman' }],
  ['rate', { rate: 0, unit: 'toman' }],
] as const)('asks for the %s of %j', (fault, change) => {
  expect(checkTransaction({ ...buy, ...change }, [])).toBe(fault);
});

test('sends money as units, and takes a gift that cost nothing', () => {
  const fields = { type: 'buy', usd_irt_rate: 100_000, time };
  expect(checkTransaction(buy, [])).toEqual({ ...fields, amount: 0.002, unit_price_usd: 50_000 });
  expect(checkTransaction({ ...buy, unit: 'coin', price: 0 }, [])).toEqual({
    ...fields,
    amount: 100,
    unit_price_usd: 0,
  });
});

test('at prices that move, the balance that is shown can be sold', () => {
  // At 49,900 the amount comes to about 1.5032 units, over the 1.5 held. The shown balance with
  // its margin is 75,005.4 × 1.0005, about 75,042.9, so 75,010 sells all 1.5, while 76,000 does
  // not pass.
  const sale: TransactionDraft = { ...sell, unit: 'usd', amount: '75010', price: 49_900, isAtPresentPrices: true };
  const assets = [{ ...holding, value_usd: 75_005.4 }];
  expect(checkTransaction(sale, assets)).toMatchObject({ amount: '1.5', unit_price_usd: 49_900 });
  // Holdings that are behind skip the refusal, but the amount is still brought down to the
  // balance.
  expect(checkTransaction({ ...sale, areHoldingsBehind: true }, assets)).toMatchObject({ amount: '1.5' });
  expect(checkTransaction({ ...sale, amount: '76000' }, assets)).toBe('tooMuch');
  expect(checkTransaction({ ...sale, isAtPresentPrices: false }, assets)).toBe('tooMuch');
});

test('sells what is held, to the last of its decimals', () => {
  expect(checkTransaction(sell, [])).toBe('nothingHeld');
  expect(checkTransaction(sell, [{ ...holding, asset_id: 2 }])).toBe('notHeld');
  expect(checkTransaction(sell, [holding])).toBe('tooMuch');
  // Has more decimals than a JavaScript number can hold, so it must pass through as a string; the
  // rounded 6172.83 is not used to work out units.
  const amount = '0.123456789012345678';
  const all = { ...sell, unit: 'usd', amount: '6172.83', exactUnits: amount } as const;
  expect(checkTransaction(all, [{ ...holding, amount }])).toMatchObject({ amount });
});

// The units of the sale being edited count as held again: 0 + 2 covers 2, but not 2.1.
test('lets a sale be corrected after everything has been sold', () => {
  const edited = { amount: 2 } as TransactionModel;
  expect(checkTransaction(sell, [{ ...holding, amount: 0 }], edited)).toMatchObject({ amount: 2 });
  expect(checkTransaction({ ...sell, amount: '2.1' }, [{ ...holding, amount: 0 }], edited)).toBe('tooMuch');
});
