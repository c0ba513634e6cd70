import type { Numeric } from '@/data/coins/numeric';
import { readNumber } from '@/data/requests/readers';

/** Figures may be texts; undefined is one that is not known. */
type Figure = Numeric | undefined;

export const divide = (dividend: Figure, divisor: Figure) => {
  const [over, under] = [readNumber(dividend), readNumber(divisor)];
  return over === undefined || !under ? undefined : over / under;
};

export const multiply = (...factors: Figure[]) =>
  factors.reduce<number | undefined>((product, factor) => {
    const number = readNumber(factor);
    return product === undefined || number === undefined ? undefined : product * number;
  }, 1);

/** What an amount is typed in. */
export type AmountUnit = 'usd' | 'toman' | 'coin';

/** How many units of an asset an amount buys; the price is in dollars, the rate a dollar in Toman. */
export const getUnits = (total: Figure, unit: AmountUnit, { price, rate }: { price: Figure; rate: Figure }) => {
  if (unit === 'coin') return readNumber(total);
  return divide(total, unit === 'usd' ? price : multiply(price, rate));
};

/** Sums of decimals such as 0.7 + 0.1 miss their value by less than this share. */
const ROUNDING = 1e-14;

/** Whether so much can be sold. What an edited sale had taken is there to be sold again. */
export const canSell = (amount: Figure, held: Figure, formerSale: Figure = 0) =>
  (readNumber(amount) ?? 0) <= ((readNumber(held) ?? 0) + (readNumber(formerSale) ?? 0)) * (1 + ROUNDING);

type Holding = { amount?: Figure; usd?: Figure; toman?: Figure; value_usd?: Figure; value_irt?: Figure };

/** What one unit is worth now. The value of a holding is rounded, that of a small one to next to nothing. */
const getUnitValues = ({ amount, usd, toman, value_usd: value, value_irt: tomanValue }: Holding) => ({
  usd: readNumber(usd) || (divide(value, amount) ?? readNumber(usd)),
  toman: readNumber(toman) || (divide(tomanValue, amount) ?? readNumber(toman)),
});

type Trade = {
  amount?: Figure;
  unit_price_usd?: Figure;
  usd_irt_rate?: Figure;
  total_price_usd?: Figure;
  total_price_irt?: Figure;
};

export type Comparison = { past?: number; now?: number };

const compare = (past: Figure, now: Figure): Comparison => ({ past: readNumber(past), now: readNumber(now) });

/** The prices of a trade beside those of today. */
export const compareWithNow = (trade: Trade, holding: Holding) => {
  const now = getUnitValues(holding);
  return {
    price: compare(trade.unit_price_usd, now.usd),
    tomanPrice: compare(multiply(trade.unit_price_usd, trade.usd_irt_rate), now.toman),
    total: compare(trade.total_price_usd, multiply(now.usd, trade.amount)),
    tomanTotal: compare(trade.total_price_irt, multiply(now.toman, trade.amount)),
    dollar: compare(trade.usd_irt_rate, divide(now.toman, now.usd)),
  };
};

/** In percent of what was spent, 0 of nothing; undefined when one of them is not known. */
export const getProfitPercent = (profit: Figure, spent: Figure) =>
  readNumber(profit) === undefined || readNumber(spent) === undefined ? undefined : 100 * (divide(profit, spent) ?? 0);

type Valued = { value_usd?: Figure };

/** A part of a portfolio's value in percent; the last one may stand for all smaller holdings and has no asset then. */
export type Share<Asset> = { asset?: Asset; percent: number };

/** The largest holdings first, never more parts than `most`. */
export const getShares = <Asset extends Valued>(assets: readonly Asset[], most: number): Share<Asset>[] => {
  const valued = assets
    .map((asset) => ({ asset, value: readNumber(asset.value_usd) ?? 0 }))
    .filter(({ value }) => value > 0)
    .sort((one, other) => other.value - one.value);
  const sum = (parts: typeof valued) => parts.reduce((total, { value }) => total + value, 0);
  const total = sum(valued);
  const named = valued.length > most ? valued.slice(0, most - 1) : valued;
  const shares: Share<Asset>[] = named.map(({ asset, value }) => ({ asset, percent: (value / total) * 100 }));
  return named === valued ? shares : [...shares, { percent: (sum(valued.slice(most - 1)) / total) * 100 }];
};
