import { readNumber } from '@/data/requests/readers';

import type { CoinModel, IrtChangeField, UsdChangeField } from './coin';
import type { PriceTick } from './priceTick';

export const COIN_CHART_RANGES = ['1d', '7d', '1m', '3m', '6m', '1y', 'all'] as const;

export type CoinChartRange = (typeof COIN_CHART_RANGES)[number];

/** Changes in percent; a range that is absent has no known change. */
export type RangePercents = Readonly<Partial<Record<CoinChartRange, number>>>;

/** What a coin record tells about its changes; `CoinModel` and `CoinDetailModel` both do. */
export type CoinChanges = Partial<
  Pick<
    CoinModel,
    UsdChangeField | IrtChangeField | 'available_price_change_fields' | 'available_irt_price_change_fields'
  >
>;

type Fields<Name extends string> = Partial<Record<CoinChartRange, Name>>;

const coinUsdFields: Fields<UsdChangeField> = {
  '1d': 'price_change_percent_24h',
  '7d': 'price_change_percent_7d',
  '1m': 'price_change_percent_30d',
  '3m': 'price_change_percent_3m',
  '6m': 'price_change_percent_6m',
  '1y': 'price_change_percent_1y',
  all: 'price_change_percent_all',
};

const coinIrtFields: Fields<IrtChangeField> = {
  '1d': 'price_change_percent_irt_24h',
  '7d': 'price_change_percent_irt_7d',
  '1m': 'price_change_percent_irt_30d',
  '3m': 'price_change_percent_irt_3m',
  '1y': 'price_change_percent_irt_1y',
  all: 'price_change_percent_irt_all',
};

const tickUsdFields: Fields<keyof PriceTick> = {
  '1d': 'p24h',
  '7d': 'p7d',
  '1m': 'p30d',
  '3m': 'p3m',
  '6m': 'p6m',
  '1y': 'p1y',
  all: 'pall',
};

const tickIrtFields: Fields<keyof PriceTick> = {
  '1d': 'pirt24h',
  '7d': 'pirt7d',
  '1m': 'pirt30d',
  '3m': 'pirt3m',
  '1y': 'pirt1y',
  all: 'pirtall',
};

export const normalizeCoinChartRange = (range: unknown): CoinChartRange =>
  COIN_CHART_RANGES.find((known) => known === range) ?? '1d';

const readField = <Name extends string>(
  source: Partial<Record<Name, unknown>> | null | undefined,
  field: Name | undefined,
  available?: readonly Name[],
) => {
  if (!source || !field || (Array.isArray(available) && !available.includes(field))) return null;
  return readNumber(source[field]) ?? null;
};

/** The coin's dollar change over the range. */
export const getCoinRangePercent = (coin: CoinChanges | null | undefined, range: CoinChartRange) =>
  readField(coin, coinUsdFields[range], coin?.available_price_change_fields);

/** The coin's Toman change over the range. */
export const getCoinIrtRangePercent = (coin: CoinChanges | null | undefined, range: CoinChartRange) =>
  readField(coin, coinIrtFields[range], coin?.available_irt_price_change_fields);

/** The tick's dollar change over the range. */
export const getSocketRangePercent = (tick: PriceTick | null | undefined, range: CoinChartRange) =>
  readField(tick, tickUsdFields[range]);

const getSocketIrtRangePercent = (tick: PriceTick | null | undefined, range: CoinChartRange) =>
  readField(tick, tickIrtFields[range]);

type Source = (CoinChanges & PriceTick) | null | undefined;

/** Copies only when something changed: this runs for every price tick. */
const collect = (
  source: Source,
  read: (source: Source, range: CoinChartRange) => number | null,
  previous: RangePercents,
) => {
  let percents = previous;
  for (const range of COIN_CHART_RANGES) {
    const percent = read(source, range);
    if (percent !== null && percent !== percents[range]) percents = { ...percents, [range]: percent };
  }
  return percents;
};

/** The dollar changes known after the source: its own over the previous ones. The same record when none changed. */
export const collectCoinRangePercents = (source: Source, mode: 'coin' | 'socket', previous: RangePercents = {}) =>
  collect(source, mode === 'coin' ? getCoinRangePercent : getSocketRangePercent, previous);

/** The same for the Toman changes. */
export const collectCoinIrtRangePercents = (source: Source, mode: 'coin' | 'socket', previous: RangePercents = {}) =>
  collect(source, mode === 'coin' ? getCoinIrtRangePercent : getSocketIrtRangePercent, previous);

/** A tick that tells these changes. */
export const tellRangePercents = (usd: RangePercents, irt: RangePercents) => {
  const tick: PriceTick = {};
  for (const range of COIN_CHART_RANGES) {
    const [usdField, irtField] = [tickUsdFields[range], tickIrtFields[range]];
    if (usdField) tick[usdField] = usd[range];
    if (irtField) tick[irtField] = irt[range];
  }
  return tick;
};

/** The change from the reference to the current value in percent. */
export const calculatePercentChange = (current: unknown, reference: unknown) => {
  const [to, from] = [readNumber(current), readNumber(reference)];
  return to === undefined || !from ? null : ((to - from) / from) * 100;
};
