import type { CalendarDate } from '@internationalized/date';
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { showAmount } from '@/core/numbers/editAmount';
import { getNumberFormatter } from '@/core/numbers/formatters';
import { readAmount } from '@/core/numbers/readAmount';
import type { CoinModel } from '@/data/coins/coin';
import { getMarketKind } from '@/data/coins/marketKind';
import { readNumber } from '@/data/requests/readers';
import { useCalculatorCoinChartQuery, useNewestCoinQuery } from '@/features/calculator';
import { isStableCoin, isTomanFirst } from '@/features/coins';
import { useToday } from '@/ui/inputs/useToday';
import type { ChosenAsset } from '@/ui/navigation/routes';
import { useRequestFailureToast } from '@/ui/toast/useRequestFailureToast';

import { divide, multiply } from './arithmetic';
import { getDayRange } from './transactionTime';
import { useIsOutdated } from './useIsOutdated';

type Field = 'price' | 'rate';
/** Of one unit in dollars, and of a dollar in Toman. */
type Prices = Partial<Record<Field, number>>;

type Options = {
  asset?: ChosenAsset;
  day: CalendarDate;
  /** What was paid in the transaction that is edited. */
  stored?: Prices;
};

/** The dollar itself, or a coin that stands for it and cost hardly more or less that day. */
const isWorthDollar = (record?: Pick<CoinModel, 'type' | 'tags' | 'usd'>, price = Number(record?.usd)) =>
  getMarketKind(record) === 'fiat'
    ? Number(record?.usd) === 1
    : isStableCoin(record?.tags) && Math.abs(price - 1) <= 0.005;

const formatter = getNumberFormatter({ language: 'en', template: 'number', precision: 'high' });
const round = (price?: number) => (price === undefined ? '' : formatter.toPlainString(price).replaceAll(',', ''));

/** A day from before the asset was traded has a row without a price. */
const readPrice = (value: unknown) => readNumber(value) || undefined;

/** What the asset cost that day; today it is what the app shows now. */
const useDayPrices = ({ asset, day, stored }: Options) => {
  const isToday = day.compare(useToday()) === 0;
  const now = useNewestCoinQuery(asset?.id ?? null);
  const past = useCalculatorCoinChartQuery({
    // what was paid is known
    id: stored ? undefined : asset?.id,
    ...getDayRange(day),
    interval: '1d',
    enabled: !isToday,
  });
  // the picker hands on the whole record, a portfolio only the name
  const record = asset && 'slug' in asset ? asset : now.data;
  const query = !record || (isToday && !stored) ? now : past;
  useRequestFailureToast(query);

  const isOutdated = useIsOutdated(now.dataUpdatedAt);
  const getPresent = (): Prices => {
    if (isOutdated) return {};
    const price = readPrice(now.data?.usd);
    return { price, rate: divide(readPrice(now.data?.toman), price) };
  };
  const [, price, rate] = past.data?.at(-1) ?? [];
  return {
    record,
    prices: isToday ? getPresent() : { price: readPrice(price), rate: readPrice(rate) },
    isToday,
    isFetching: query.isFetching,
    hasFailed: Boolean(query.error),
    retry: () => void query.refetch(),
  };
};

type Typed = Partial<Record<Field, string>> & {
  assetId?: number;
  /** The currency of the price. */
  isInToman?: boolean;
};

/**
 * The two prices of a transaction: those that the user has typed or has paid, whatever its day, else those of the day.
 * They need no guard against late replies: what is proposed is always read from the prices of the day that is shown.
 */
export const usePriceFields = (options: Options) => {
  const { asset, stored } = options;
  const { language } = useTranlator();
  const [lastTyped, setTyped] = useState<Typed>({});
  // another asset has other prices
  const typed = lastTyped.assetId === asset?.id ? lastTyped : {};
  const { record, prices, isToday, isFetching, hasFailed, retry } = useDayPrices(options);
  const { price, rate } = stored ?? prices;

  // people know what they paid for gold and for a dollar in Toman, unless it was a gift; a record without the dollar's rate
  // tells it in dollars alone
  const isOneDollar = isWorthDollar(record, price || undefined) && (stored?.price || 1) === 1;
  const kind = getMarketKind(record);
  const isReckonedInToman = isOneDollar || (kind !== 'crypto' && isTomanFirst(record, kind));
  const isInToman =
    typed.price === undefined ? isReckonedInToman && (!stored || Boolean(stored.rate)) : Boolean(typed.isInToman);

  // what is proposed is sent as it is shown, what is stored goes back to its last decimal
  const settle = (number?: number) => (stored ? number : readNumber(round(number)));
  const given: Prices = {
    price: settle(isInToman ? multiply(isOneDollar ? (price ?? 1) : price, rate) : price),
    rate: settle(rate),
  };
  const read = (name: Field) => {
    const text = typed[name] ?? round(given[name]);
    return { text, number: text === round(given[name]) ? given[name] : readNumber(text) };
  };
  const entered = { price: read('price'), rate: read('rate') };
  // what was paid for a dollar is its rate; a gift leaves the rate that it had
  const isDollar = isOneDollar && isInToman && entered.price.number !== 0;

  const getDollars = () => {
    if (!record) return stored?.price;
    const { number } = entered.price;
    if (!isInToman || number === undefined) return number;
    if (isDollar) return 1;
    if (stored && number === given.price && entered.rate.number === given.rate) return stored.price;
    // without the rate nobody knows how many dollars it is
    return number / (entered.rate.number || NaN);
  };
  const getRate = () => {
    if (isDollar) return entered.price.number;
    // without it a price in Toman says nothing
    return isInToman ? entered.rate.number || undefined : entered.rate.number;
  };
  const makeField = (name: Field, isToman: boolean, number?: number) => ({
    text: showAmount(entered[name].text, isToman ? 'fa' : 'en'),
    number,
    isToman,
    onTextChange: (edit: string) => {
      const edited = readAmount(edit);
      if (edited !== undefined) setTyped({ ...typed, assetId: asset?.id, isInToman, [name]: edited });
    },
  });
  const priceField = makeField('price', isInToman, getDollars());
  const rateField = makeField('rate', true, getRate());
  const isRateMissing = typed.rate !== undefined || rateField.number === undefined;
  return {
    price: priceField,
    rate: rateField,
    typed,
    /** Until then nobody knows in which currency the asset is reckoned. */
    isAssetKnown: record !== undefined,
    /** Nobody has named other prices than those of now. */
    isAtPresentPrices: !stored && isToday && typed.price === undefined && typed.rate === undefined,
    isFetching,
    /** Nothing can be sent before they have come. */
    isAwaited: isFetching && (priceField.number === undefined || rateField.number === undefined),
    /** In English the rate goes along unseen when it is known. */
    asksForRate: !isDollar && (language === 'fa' || (isRateMissing && (hasFailed || !isFetching))),
    hasFailed,
    retry,
  };
};
