import { defaultFormatters } from '@/core/numbers/formatters';
import type { MarketKind } from '@/data/coins/marketKind';
import { getCoinIrtRangePercent, getCoinRangePercent, normalizeCoinChartRange } from '@/data/coins/ranges';
import type { LivePriceSnapshot } from '@/data/live/livePrices';
import { readNumber } from '@/data/requests/readers';

import type { ChartCoin, ChartPoint } from '../models';

type Options = {
  coin: ChartCoin;
  /** The currency of the price that stands first, and of its change. */
  isInToman: boolean;
  range?: string;
  live?: LivePriceSnapshot;
  /** The newest point of the price chart, when it has one. */
  last?: ChartPoint;
  touched?: ChartPoint;
};

export const isGoldOrFiat = (kind?: MarketKind) => kind === 'gold' || kind === 'fiat';

const getPointPercent = (point: ChartPoint | undefined, isInToman: boolean) => {
  if (!point || (isInToman && !point.tomanPriceNumber)) return null;
  return isInToman ? point.tomanPercentChangeNumber : point.percentChangeNumber;
};

/** Null when nobody knows the change. */
const getRestingPercent = ({ coin, isInToman, range, live, last }: Options) => {
  const key = normalizeCoinChartRange(range);
  // the day's change belongs to the price: the record's may be that of an older one
  const record = live && key === '1d' ? null : coin;
  const known = isInToman
    ? (live?.irtPercentChanges[key] ?? getCoinIrtRangePercent(record, key))
    : (live?.percentChanges[key] ?? getCoinRangePercent(record, key));
  return known ?? getPointPercent(last, isInToman);
};

/** What the header says of a coin: the point under the finger, else the live price and the change over the range. */
export const getCoinFigures = (options: Options) => {
  const { coin, isInToman, live, last, touched } = options;
  if (touched) {
    return {
      usd: touched.usdPriceNumber,
      toman: touched.tomanPriceNumber,
      dollar: touched.dollar,
      percent: getPointPercent(touched, isInToman),
    };
  }
  const usd = live?.usd || last?.usdPriceNumber || (readNumber(coin.usd) ?? 0);
  const toman = live?.toman || last?.tomanPriceNumber || (readNumber(coin.toman) ?? 0);
  const dollar = usd && toman ? defaultFormatters.format(toman / usd, 'toman') : '';
  return { usd, toman, dollar, percent: getRestingPercent(options) };
};

/** Of a coin that is no longer traded only the past prices are known. */
export const hasCurrentPrice = (coin?: ChartCoin, live?: LivePriceSnapshot) =>
  Boolean(live || readNumber(coin?.usd) || readNumber(coin?.toman));
