/*
 * Times CoinModel over 5000 rows against JSON.parse of the text those rows came from.
 */
import { CoinModel } from '@/data/coins/coin';

import { compare } from '../measure';

const periods = ['1h', '24h', '7d', '30d', '3m', '6m', '1y', 'all'];
/**
 * For each period a dollar change as a number and a Toman change as a string, so reading meets
 * both forms.
 */
const changes = periods.flatMap((period) => [
  [`price_change_percent_${period}`, 1.25],
  [`price_change_percent_irt_${period}`, '-0.5'],
]);
const text = JSON.stringify(
  Array.from({ length: 5000 }, (_, index) => ({
    id: index + 1,
    name: 'Bitcoin',
    fa_name: 'بیت‌کوین',
    slug: 'bitcoin',
    symbol: 'BTC',
    type: 'coin',
    rank: index + 1,
    color: '#ff9900',
    usd: 97_000.5,
    pricedAt: 1_700_000_000_000,
    toman: '11500000000',
    market_cap: 1e12,
    tags: [{ slug: 'top-100' }],
    ...Object.fromEntries(changes),
  })),
);
/**
 * Parsed before the timing, so that only the models are measured.
 */
const rows = JSON.parse(text) as object[];

export const measureCoinRows = () => {
  const read = () => void rows.map((row) => CoinModel(row));
  compare(`${rows.length} coin rows`, read, 'parsing their JSON', () => void JSON.parse(text));
};
