import { readList, readNumber, readRecord } from '@/data/requests/readers';
import type { MarketHeaderBase } from '@/features/coins';

/** The number in a sent figure; null when there is none or it cannot be true. */
export const readWithin = (value: unknown, low: number, high = Infinity) => {
  const number = readNumber(value);
  return number !== undefined && number >= low && number <= high ? number : null;
};

export type SummaryFigures = ReturnType<typeof getMarketSummary>;

/** The figures that can be shown; null for what is missing or cannot be true. */
export const getMarketSummary = (header?: MarketHeaderBase | null) => {
  const { market_cap, tether, dominance, fear_greed } = readRecord(header);
  const [cap, usdt, mood] = [market_cap, tether, fear_greed].map(readRecord);
  const bitcoin = readList(dominance, readRecord).find(
    ({ symbol }) => typeof symbol === 'string' && symbol.toUpperCase() === 'BTC',
  );
  return {
    marketCap: readWithin(cap?.value_usd, 0),
    marketChange: readNumber(cap?.value_change_percent_24h) ?? null,
    tetherPrice: readWithin(usdt?.price_irt, 0),
    tetherChange: readNumber(usdt?.price_change_percent_24h) ?? null,
    bitcoinDominance: readWithin(bitcoin?.dominance, 0, 100),
    fearGreed: readWithin(mood?.value, 0, 100),
  };
};
