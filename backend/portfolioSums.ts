/*
 * Turns buy and sell rows into the figures of a holding, the worth of a portfolio at an instant,
 * and a check on the order of sales. Nothing is stored: each call works from the rows it is given,
 * with signedAmount giving a row its direction and costOf its dollar cost. holdingsOf splits a
 * portfolio by asset into groups that carry what holdingSums takes.
 */
import { percent, tidy } from './coinRows.ts';
import type { Asset } from './data/asset.ts';
import { findAsset } from './data/assets.ts';
import type { Portfolio, Transaction } from './data/portfolios.ts';
import { priceAt, tomanAt } from './data/prices.ts';

const signedAmount = ({ isBuy, amount }: Transaction): number => (isBuy ? amount : -amount);

const costOf = (transaction: Transaction) => transaction.amount * transaction.unitPrice;
const total = (rows: Transaction[], figure: (row: Transaction) => number) =>
  rows.reduce((sum, row) => sum + figure(row), 0);

/** Amount, value and profit of one holding. */
export const holdingSums = (asset: Asset, transactions: Transaction[], time: number) => {
  const buys = transactions.filter(({ isBuy }) => isBuy);
  const sells = transactions.filter(({ isBuy }) => !isBuy);
  // Uses the dollar rate kept on the row itself, so a past cost in toman does not move with
  // today's rate.
  const tomanCost = (row: Transaction) => costOf(row) * row.dollarRate;
  // Buying 0.1 and 0.2 and selling 0.3 leaves about 5.6e-17. That is under the limit of 1e-9 *
  // 0.3, so the amount becomes 0, as does a negative rest. Rounding to 12 digits turns
  // 0.30000000000000004 into 0.3.
  const held = total(transactions, signedAmount);
  // sums of decimals leave a speck when everything has been sold
  const amount = held > 1e-9 * total(buys, (row) => row.amount) ? Number(held.toPrecision(12)) : 0;
  // A deprecated asset is worth 0, so what is still held of it counts as a loss.
  const price = asset.deprecated ? 0 : (priceAt(asset, time) ?? 0);
  const toman = asset.deprecated ? 0 : (tomanAt(asset, time) ?? 0);
  const spent = total(buys, costOf);
  const spentToman = total(buys, tomanCost);
  // Joins what sales brought in with what the rest is worth. Buy 2 at 100, sell 1 at 150, price
  // now 120: 120 + 150 - 200 = 70, which is 35 percent of the 200 spent.
  const profit = amount * price + total(sells, costOf) - spent;
  const profitToman = amount * toman + total(sells, tomanCost) - spentToman;
  return {
    usd: tidy(price),
    toman: tidy(toman),
    amount,
    total_spent_usd: tidy(spent) ?? 0,
    value_usd: tidy(amount * price) ?? 0,
    value_irt: tidy(amount * toman) ?? 0,
    pnl_usd: tidy(profit) ?? 0,
    pnl_irt: tidy(profitToman) ?? 0,
    pnl_usd_percentage: spent ? percent((profit / spent) * 100) : 0,
    pnl_irt_percentage: spentToman ? percent((profitToman / spentToman) * 100) : 0,
  };
};

export const holdingsOf = ({ transactions }: Portfolio): { asset: Asset; transactions: Transaction[] }[] => {
  // The set keeps the order in which assets first appear, so holdings come out in that order.
  const ids = [...new Set(transactions.map(({ assetId }) => assetId))];
  return ids.map((id) => ({
    asset: findAsset(id)!,
    transactions: transactions.filter(({ assetId }) => assetId === id),
  }));
};

/** What all holdings were worth at an instant, in dollars. It takes in the whole second: the present is told in those. */
export const valueAt = (portfolio: Portfolio, time: number): number => {
  return portfolio.transactions
    .filter((row) => Date.parse(row.time) < time + 1000)
    .reduce((sum, row) => {
      const asset = findAsset(row.assetId)!;
      return asset.deprecated ? sum : sum + signedAmount(row) * (priceAt(asset, time) ?? 0);
    }, 0);
};

/** Whether more was ever sold than was held at that time. */
export const isOversold = (transactions: Transaction[]): boolean => {
  // One running total for all rows, whatever their asset, so the rows must belong to a single
  // asset. At equal times buys are sorted first, so a purchase covers a sale of the same instant.
  let held = 0;
  return transactions
    .toSorted((a, b) => Date.parse(a.time) - Date.parse(b.time) || Number(b.isBuy) - Number(a.isBuy))
    .some((row) => {
      held += signedAmount(row);
      // Allows for rounding: 0.3 - 0.1 - 0.2 gives about -2.8e-17, well within 1e-9 of the row's
      // amount.
      return held < -1e-9 * row.amount;
    });
};
