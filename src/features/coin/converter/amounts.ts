import type { Numeric } from '@/data/coins/numeric';
import { readNumber } from '@/data/requests/readers';

export type ConverterCurrency = 'usd' | 'toman';

type Holding = { amount: string; usd: Numeric; toman: Numeric; currency: ConverterCurrency };

/** 0 when the amount or the price is unusable. */
export const convertCoinAmount = ({ amount, currency, ...prices }: Holding) => {
  const [count, price] = [readNumber(amount) ?? 0, readNumber(prices[currency]) ?? 0];
  return count < 0 || price < 0 ? 0 : count * price;
};

/** How much of the coin an amount of money is worth; 0 when the amount or the price is unusable. */
export const convertFiatAmount = ({ amount, rate }: { amount: string; rate: Numeric }) => {
  const [money, price] = [readNumber(amount) ?? 0, readNumber(rate) ?? 0];
  return money < 0 || price <= 0 ? 0 : money / price;
};

/** Fewer digits would tell another amount: 1.932 is not 2. */
const LEAST_DIGITS = 4;
const MOST_DECIMALS = 20;

/** Writes so many decimals, or more where the amount is small. */
export const stringifyConverterAmount = (value: number, decimals: number) => {
  if (!Number.isFinite(value) || value <= 0) return '0';
  const needed = LEAST_DIGITS - 1 - Math.floor(Math.log10(value));
  const text = value.toFixed(Math.min(Math.max(decimals, needed), MOST_DECIMALS));
  // the zeros of an exponent stay: "2.5e+30"
  return /\.\d+$/.test(text) ? text.replace(/\.?0+$/, '') : text;
};
