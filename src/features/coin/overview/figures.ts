import { createFormatters } from '@/core/numbers/formatters';
import type { CoinDetailModel } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';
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
  ['h1', 'price_change_percent_1h'],
  ['d1', 'price_change_percent_24h'],
  ['d7', 'price_change_percent_7d'],
  ['d30', 'price_change_percent_30d'],
  ['d365', 'price_change_percent_1y'],
] as const;

/** The change over each period in percent; undefined where it is not known, which is not the same as no change. */
export const getPriceChanges = (coin: CoinDetailModel) => {
  const known: readonly string[] = coin.available_price_change_fields;
  return changes.map(([title, field]) => {
    const percent = readNumber(coin[field]) ?? 0;
    // the record doesn't tell whether the last hour was sent; it comes with the last day
    const isKnown = percent !== 0 || known.includes(field === 'price_change_percent_1h' ? changes[1][1] : field);
    return { title, percent: isKnown ? percent : undefined };
  });
};
