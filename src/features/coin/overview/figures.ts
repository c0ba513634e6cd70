import { createFormatters } from '@/core/numbers/formatters';
import type { CoinDetailModel } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';
import { type ChangeCurrency, getPriceChange } from '@/data/coins/priceChange';
import type { LivePriceSnapshot } from '@/data/live/livePrices';
import { readNumber } from '@/data/requests/readers';

const formatters = createFormatters({ language: 'en' });

export type FigureKind = 'percent' | 'usd' | 'number';

/** "—" for a figure that nobody knows; a share has no sign. */
export const formatFigure = (figure: Numeric | undefined, kind: FigureKind) => {
  const number = readNumber(figure);
  if (number === undefined) return '—';
  return kind === 'percent'
    ? formatters.format(Math.abs(number), kind)
    : formatters.format(number, kind, { precision: 'high' });
};

/** A coin's record has 0 where the server sent nothing. */
export const readKnown = (figure: Numeric) => (readNumber(figure) ? figure : undefined);

const changes = [
  { title: 'h1', period: '1h', range: undefined },
  { title: 'd1', period: '24h', range: '1d' },
  { title: 'd7', period: '7d', range: '7d' },
  { title: 'd30', period: '30d', range: '1m' },
  { title: 'd365', period: '1y', range: '1y' },
] as const;

type Live = Pick<LivePriceSnapshot, 'percentChanges' | 'irtPercentChanges'>;

/** The change over each period in percent, as the chart above tells it; undefined where it is not known. */
export const getPriceChanges = (coin: CoinDetailModel, currency: ChangeCurrency = 'usd', live?: Live) => {
  const latest = currency === 'irt' ? live?.irtPercentChanges : live?.percentChanges;
  return changes.map(({ title, period, range }) => ({
    title,
    percent: (range && latest?.[range]) ?? getPriceChange(coin, period, currency),
  }));
};
