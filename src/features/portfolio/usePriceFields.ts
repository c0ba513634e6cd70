import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { showAmount } from '@/core/numbers/editAmount';
import { getNumberFormatter } from '@/core/numbers/formatters';
import { readAmount } from '@/core/numbers/readAmount';
import { getMarketKind } from '@/data/coins/marketKind';
import { readNumber } from '@/data/requests/readers';
import { useCalculatorCoinChartQuery, useNewestCoinQuery } from '@/features/calculator';
import { isTomanFirst } from '@/features/coins';
import { getToday, writeDateInput } from '@/ui/inputs/parseDateInput';
import { useRequestFailureToast } from '@/ui/toast/useRequestFailureToast';

import { getDayRange } from './transactionTime';

type Field = 'price' | 'rate';
/** Of one unit in dollars, and of a dollar in Toman. */
type Prices = Partial<Record<Field, number>>;

const formatter = getNumberFormatter({ language: 'en', template: 'number', precision: 'high' });
const round = (price?: number) => (price === undefined ? '' : formatter.toPlainString(price).replaceAll(',', ''));

/** A day from before the asset was traded has a row without a price. */
const readPrice = (value: unknown) => readNumber(value) || undefined;

/** What the asset cost that day; today it is what the app shows now. */
const useProposedPrices = ({ assetId, day, stored }: Options) => {
  const { language } = useTranlator();
  const isToday = !stored && day === writeDateInput(getToday(), language);
  const now = useNewestCoinQuery(assetId ?? null);
  const range = getDayRange(day, language);
  const past = useCalculatorCoinChartQuery({ id: assetId, ...range, interval: '1d', enabled: !stored && !isToday });
  const query = isToday ? now : past;
  useRequestFailureToast(query);

  const [, pastPrice, pastRate] = past.data?.at(-1) ?? [];
  const [usd, toman] = [readPrice(now.data?.usd), readPrice(now.data?.toman)];
  const present: Prices = { price: usd, rate: usd && toman && toman / usd };
  // people know what they paid for gold in Toman
  const isInToman = getMarketKind(now.data) !== 'crypto' && isTomanFirst(now.data);
  return {
    prices: stored ?? (isToday ? present : { price: readPrice(pastPrice), rate: readPrice(pastRate) }),
    isInToman,
    isDollar: isInToman && present.price === 1 && (stored?.price ?? 1) === 1,
    isToday,
    isFetching: query.isFetching || now.isLoading,
  };
};

type Options = {
  assetId?: number;
  /** As the date fields name it. */
  day: string;
  /** Of the transaction that is edited, as long as its day is the same. */
  stored?: Prices;
};

/** `isInToman`: the currency in which the price was typed. */
type Typed = Partial<Record<Field, string>> & { trade?: string; isInToman?: boolean };

/**
 * The two prices of a transaction: those that the user has typed, else those of its day. They need no guard against late
 * replies: what is shown is always read from the prices of the day that is shown.
 */
export const usePriceFields = (options: Options) => {
  const { assetId, day, stored } = options;
  const { language } = useTranlator();
  // for another day or asset others are proposed
  const trade = `${assetId}/${day}`;
  const [lastTyped, setTyped] = useState<Typed>({});
  const typed = lastTyped.trade === trade ? lastTyped : {};
  const { prices, isToday, isFetching, ...proposed } = useProposedPrices(options);
  const isInToman = typed.price === undefined ? proposed.isInToman : typed.isInToman;
  const isDollar = typed.price === undefined && proposed.isDollar;

  const rateText = typed.rate ?? round(prices.rate);
  // what is stored goes back to its last decimal as long as nobody has changed it
  const anyRate = stored && typed.rate === undefined ? stored.rate : readNumber(rateText);
  // without it a price in Toman says nothing
  const rateNumber = isInToman ? anyRate || undefined : anyRate;

  // a price in Toman stays what it was when somebody corrects the dollar's
  const unit = isInToman ? prices.rate || rateNumber : 1;
  const priceText = typed.price ?? round(prices.price && unit && prices.price * unit);
  const shown = readNumber(priceText);
  const isPriceChanged = typed.price !== undefined || (isInToman && typed.rate !== undefined);
  const priceNumber = stored && !isPriceChanged ? stored.price : shown && shown / ((isInToman && rateNumber) || 1);

  const makeField = (name: Field, decimal: string, number: number | undefined, digits: 'en' | 'fa') => {
    const text = showAmount(decimal, digits);
    return {
      text,
      number,
      onTextChange: (edit: string) => {
        const edited = readAmount(edit);
        if (edited !== undefined) setTyped({ ...typed, trade, isInToman, [name]: edited });
      },
    };
  };
  const rate = makeField('rate', rateText, rateNumber, 'fa');
  // what was paid for a dollar is its rate
  const price = isDollar ? { ...rate, number: 1 } : makeField('price', priceText, priceNumber, isInToman ? 'fa' : 'en');
  const isRateMissing = typed.rate !== undefined || (rate.number === undefined && assetId !== undefined);
  return {
    price,
    rate,
    isInToman,
    /** Nobody has named other prices than those of now. */
    isAtPresentPrices: isToday && typed.price === undefined && typed.rate === undefined,
    isFetching,
    /** Nothing can be sent before they have come. */
    isAwaited: isFetching && (price.number === undefined || rate.number === undefined),
    /** In English the rate goes along unseen when it is known. */
    asksForRate: !isDollar && (language === 'fa' || (isRateMissing && !isFetching)),
  };
};
