import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { formatDecimalInput, parseDecimalInput } from '@/core/numbers/decimalInput';
import { getNumberFormatter } from '@/core/numbers/formatters';
import { readNumber } from '@/data/requests/readers';
import { useCalculatorCoinChartQuery } from '@/features/calculator';

import { getDayRange } from './transactionTime';
import { useRequestFailureToast } from './useRequestFailureToast';

type Field = 'price' | 'rate';
/** Of one unit in dollars, and of a dollar in Toman. */
type Prices = Partial<Record<Field, number>>;

const formatter = getNumberFormatter({ language: 'en', template: 'number', precision: 'high' });
const round = (price?: number) => (price === undefined ? '' : formatter.toPlainString(price).replaceAll(',', ''));

/** A day from before the asset was traded has a row without a price. */
const readPrice = (value: unknown) => readNumber(value) || undefined;

/** What the asset cost that day. */
const useDayPrices = (assetId: number | undefined, day: string) => {
  const { language } = useTranlator();
  const range = getDayRange(day, language);
  const query = useCalculatorCoinChartQuery({ id: assetId, ...range, interval: '1d' });
  useRequestFailureToast(query);
  const [, price, rate] = query.data?.at(-1) ?? [];
  return { prices: { price: readPrice(price), rate: readPrice(rate) }, isFetching: query.isFetching };
};

type Options = {
  assetId?: number;
  /** As the date fields name it. */
  day: string;
  /** Of the transaction that is edited, as long as its day is the same. */
  stored?: Prices;
};

/**
 * The two prices of a transaction: those that the user has typed, else those of its day. They need no guard against late
 * replies: what is shown is always read from the prices of the day that is shown.
 */
export const usePriceFields = ({ assetId, day, stored }: Options) => {
  const { language } = useTranlator();
  // for another day or asset others are proposed
  const trade = `${assetId}/${day}`;
  const [lastTyped, setTyped] = useState<Partial<Record<Field, string>> & { trade?: string }>({});
  const typed = lastTyped.trade === trade ? lastTyped : {};
  const { prices, isFetching } = useDayPrices(stored ? undefined : assetId, day);

  const getField = (name: Field, style: 'latin' | 'persian') => {
    const decimal = typed[name] ?? round((stored ?? prices)[name]);
    const text = formatDecimalInput(decimal, style);
    return {
      text,
      /** What is sent: the number that is shown, or the stored one as long as nobody has changed it. */
      number: typed[name] === undefined && stored ? stored[name] : readNumber(decimal),
      onTextChange: (edit: string) => {
        const edited = parseDecimalInput(edit, text);
        if (edited !== null) setTyped({ ...typed, trade, [name]: edited });
      },
    };
  };

  const price = getField('price', 'latin');
  const rate = getField('rate', 'persian');
  const isRateMissing = typed.rate !== undefined || (rate.number === undefined && assetId !== undefined);
  return {
    price,
    rate,
    isFetching,
    /** Nothing can be sent before they have come. */
    isAwaited: isFetching && (price.number === undefined || rate.number === undefined),
    /** In English the rate goes along unseen when it is known. */
    asksForRate: language === 'fa' || (isRateMissing && !isFetching),
  };
};
