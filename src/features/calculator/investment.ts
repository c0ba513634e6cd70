import type { Numeric } from '@/data/coins/numeric';
import { readNumber } from '@/data/requests/readers';
import type { ChartHistoryPoint } from '@/features/charts';

/** What an amount is counted in. */
export const AMOUNT_UNIT = { usd: 0, toman: 1, coin: 2 } as const;
export type AmountUnit = (typeof AMOUNT_UNIT)[keyof typeof AMOUNT_UNIT];

/** What an asset costs at one time. */
export type Prices = { usd: number; toman: number };

/** Null when one of them is not known. */
export const readPrices = (asset?: { usd: Numeric; toman: Numeric }): Prices | null => {
  const [usd, toman] = [readNumber(asset?.usd) ?? 0, readNumber(asset?.toman) ?? 0];
  return usd > 0 && toman > 0 ? { usd, toman } : null;
};

/** Null for a time from before the asset was traded. */
export const readPastPrices = ([, price, tomanPerDollar]: ChartHistoryPoint): Prices | null => {
  const usd = readNumber(price) ?? 0;
  return readPrices({ usd, toman: usd * (readNumber(tomanPerDollar) ?? 0) });
};

/** Purchases of one amount at one or more times. */
type Purchases = { amount: string; unit: AmountUnit; prices: readonly Prices[] };

export type CalculatedPriceModel = {
  /** The money spent, in dollars. */
  amount: number;
  /** What everything bought is worth today. */
  usd: number;
  irt: number;
  /** Gain or loss in percent. */
  pnl_usd: number;
  pnl_irt: number;
};

const buy = (amount: number, unit: AmountUnit, { usd, toman }: Prices) => {
  if (unit === AMOUNT_UNIT.coin) return { coins: amount, usd: amount * usd, toman: amount * toman };
  const coins = amount / (unit === AMOUNT_UNIT.usd ? usd : toman);
  // the entered amount as it is: dividing and multiplying again may change its last digit
  return unit === AMOUNT_UNIT.usd
    ? { coins, usd: amount, toman: coins * toman }
    : { coins, usd: coins * usd, toman: amount };
};

const getChange = (value: number, spent: number) => (spent > 0 ? ((value - spent) / spent) * 100 : 0);

/** Null when a price that an entered amount needs is not known. */
export const calculateInvestment = (purchases: Purchases[], today: Prices | null): CalculatedPriceModel | null => {
  const spent = { usd: 0, toman: 0 };
  let coins = 0;
  for (const { amount, unit, prices } of purchases) {
    const entered = readNumber(amount);
    if (!entered) continue;
    if (!prices.length) return null;
    for (const price of prices) {
      const bought = buy(entered, unit, price);
      coins += bought.coins;
      spent.usd += bought.usd;
      spent.toman += bought.toman;
    }
  }
  if (coins && !today) return null;
  const usd = coins * (today?.usd ?? 0);
  const irt = coins * (today?.toman ?? 0);
  return { amount: spent.usd, usd, irt, pnl_usd: getChange(usd, spent.usd), pnl_irt: getChange(irt, spent.toman) };
};
