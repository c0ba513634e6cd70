import { defaultFormatters } from '@/core/numbers/formatters';
import type { MarketKind } from '@/data/coins/marketKind';
import { getCoinIrtRangePercent, getCoinRangePercent, normalizeCoinChartRange } from '@/data/coins/ranges';
import type { LivePriceSnapshot } from '@/data/live/livePrices';
import { readNumber } from '@/data/requests/readers';
import { isStableCoin, isUsdFirstMarketAsset } from '@/features/coins';

import type { ChartCoin, ChartPoint } from '../models';

type Options = {
  coin: ChartCoin;
  isTomanFirst: boolean;
  range?: string;
  live?: LivePriceSnapshot;
  /** The newest point of the price chart, when it has one. */
  last?: ChartPoint;
  touched?: ChartPoint;
};

export const isGoldOrFiat = (kind?: MarketKind) => kind === 'gold' || kind === 'fiat';

/** Whether people reckon this coin in Toman rather than in dollars. */
export const isTomanFirstCoin = (coin: ChartCoin, kind?: MarketKind) =>
  isStableCoin(coin.tags) || (kind !== undefined && isGoldOrFiat(kind) && !isUsdFirstMarketAsset(kind, coin));

/** Null when nobody knows the change. */
const getRestingPercent = ({ coin, isTomanFirst, range, live, last }: Options) => {
  const key = normalizeCoinChartRange(range);
  const inToman = live?.irtPercentChanges[key] ?? getCoinIrtRangePercent(coin, key) ?? last?.tomanPercentChangeNumber;
  const inDollars = live?.percentChanges[key] ?? getCoinRangePercent(coin, key) ?? last?.percentChangeNumber ?? null;
  return isTomanFirst ? (inToman ?? inDollars) : inDollars;
};

/** What the header says of a coin: the point under the finger, else the live price and the change over the range. */
export const getCoinFigures = (options: Options) => {
  const { coin, isTomanFirst, live, last, touched } = options;
  if (touched) {
    return {
      usd: touched.usdPriceNumber,
      toman: touched.tomanPriceNumber,
      dollar: touched.dollar,
      percent: isTomanFirst ? touched.tomanPercentChangeNumber : touched.percentChangeNumber,
    };
  }
  const usd = live?.usd || last?.usdPriceNumber || (readNumber(coin.usd) ?? 0);
  const toman = live?.toman || last?.tomanPriceNumber || (readNumber(coin.toman) ?? 0);
  const dollar = last?.dollar ?? defaultFormatters.format(usd ? toman / usd : 0, 'toman');
  return { usd, toman, dollar, percent: getRestingPercent(options) };
};

/** Of a coin that is no longer traded only the past prices are known. */
export const hasCurrentPrice = (coin?: ChartCoin, live?: LivePriceSnapshot) =>
  Boolean(live || readNumber(coin?.usd) || readNumber(coin?.toman));
