/*
 * Builds two sample portfolios for a user from tables that map asset slugs to dollar sums. Each
 * sum becomes a few past transactions, priced by the same functions that serve the charts.
 * Transaction ids come from one counter that runs on across calls.
 */
import { findAsset } from './assets.ts';
import { random } from './noise.ts';
import { DAY, dollarInToman, now, priceAt } from './prices.ts';

export type Transaction = {
  id: number;
  assetId: number;
  isBuy: boolean;
  time: string;
  createdAt: string;
  updatedAt: string;
  amount: number;
  unitPrice: number;
  dollarRate: number;
};

export type Portfolio = {
  id: string;
  userId: number;
  name: string;
  emoji: string;
  color: string;
  createdAt: string;
  modifiedAt: string;
  transactions: Transaction[];
};

// asset and dollars spent on it; negative: sold out again
const LONG_TERM = { bitcoin: 4200, ethereum: 2100, solana: 900, tether: 1500, 'emami-coin': 3500, litecoin: -400 };
const TRYOUT = {
  notcoin: 120,
  pepe: 80,
  toncoin: 600,
  cardano: 310,
  dogecoin: 250,
  'shiba-inu': 90,
  chainlink: 420,
  'gold-18k': 1100,
  euro: 700,
  'old-token': 60,
};

let nextId = 1;

/**
 * The sign of dollars picks the case: 4200 in three parts buys for 1400 each, while -400 becomes
 * one buy for 400 and a later sale of the same amount. The slug must exist, as the lookup is not
 * checked.
 */
const transactionsOf = (slug: string, dollars: number): Transaction[] => {
  const asset = findAsset(slug)!;
  const isSoldOut = dollars < 0;
  const parts = isSoldOut ? 1 : 2 + Math.floor(random(asset.id, 5) * 3);
  const make = (time: number, amount: number, isBuy: boolean): Transaction => ({
    id: nextId++,
    assetId: asset.id,
    isBuy,
    time: new Date(time).toISOString(),
    createdAt: new Date(time).toISOString(),
    updatedAt: new Date(time).toISOString(),
    amount,
    unitPrice: Number((priceAt(asset, time) ?? asset.price).toPrecision(6)),
    dollarRate: Math.round(dollarInToman(time)),
  });
  const buys = Array.from({ length: parts }, (_, index) => {
    // Buys lie 70 days apart and shift back by less than 40, so they stay in time order.
    const time = now() - (parts - index) * 70 * DAY - random(asset.id, index) * 40 * DAY;
    // Before the asset's launch there is no price, so the table price is used.
    const amount = Math.abs(dollars) / parts / (priceAt(asset, time) ?? asset.price);
    return make(time, Number(amount.toPrecision(4)), true);
  });
  // The sale 20 days ago falls after the buy and brings the holding to exactly zero.
  return isSoldOut ? [...buys, make(now() - 20 * DAY, buys[0]!.amount, false)] : buys;
};

export const samplePortfolios = (userId: number): Portfolio[] => {
  const make = (
    id: string,
    name: string,
    emoji: string,
    color: string,
    holdings: Record<string, number>,
  ): Portfolio => ({
    id,
    userId,
    name,
    emoji,
    color,
    createdAt: '2026-01-14T10:00:00.000Z',
    modifiedAt: '2026-12-20T10:00:00.000Z',
    transactions: Object.entries(holdings).flatMap(([slug, dollars]) => transactionsOf(slug, dollars)),
  });
  return [
    make('p-long-term', 'پس‌انداز بلندمدت', '🌱', '#0f766e', LONG_TERM),
    make('p-tryout', 'سبد آزمایشی', '🎲', '#7c3aed', TRYOUT),
  ];
};
