import { useSyncExternalStore } from 'react';

import type { CoinModel } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';
import { getPriceTime } from '@/data/coins/pricedAt';
import type { PriceNews, PriceTick } from '@/data/coins/priceTick';
import {
  type CoinChanges,
  collectCoinIrtRangePercents,
  collectCoinRangePercents,
  type RangePercents,
  tellRangePercents,
} from '@/data/coins/ranges';
import { readNumber } from '@/data/requests/readers';

/** The latest known price of a coin; a change makes a new snapshot. */
export type LivePriceSnapshot = {
  readonly coinId: Numeric;
  readonly usd: number;
  readonly toman: number;
  readonly percentChange24h: number;
  readonly percentChanges: RangePercents;
  readonly irtPercentChanges: RangePercents;
  /** When a value last changed, in ms. */
  readonly updatedAt: number;
};

type CoinId = Numeric | null | undefined;

type PricedCoin = { id?: Numeric } & Partial<Pick<CoinModel, 'usd' | 'toman' | 'pricedAt'>> & CoinChanges;

/** A price in one currency with its changes, and when they were new. Some records tell only one currency. */
type Quote = { price: number; changes: RangePercents; at: number };

type Known = { usd: Quote; toman: Quote; snapshot?: LivePriceSnapshot };

/** Gets the tick that brought the change, if it was one. */
type Listener = (tick?: PriceTick) => void;

const mostPrices = 500;

/** By coin id as text, the oldest change first. */
const prices = new Map<string, Known>();
const listeners = new Map<string, Set<Listener>>();

const keyOf = (coinId: CoinId) => (coinId ? String(coinId) : '');

/** A price of 0 means that the sender has none, so it never replaces a known one. */
const readPrice = (sent: unknown) => Math.max(readNumber(sent) ?? 0, 0);

const createQuote = (): Quote => ({ price: 0, changes: {}, at: 0 });

const getKnown = (coinId: Numeric): Known => prices.get(keyOf(coinId)) ?? { usd: createQuote(), toman: createQuote() };

const trim = () => {
  for (const key of prices.keys()) {
    if (prices.size <= mostPrices) return;
    if (!listeners.has(key)) prices.delete(key);
  }
};

/** Whether it says anything else than before. Either way it has been confirmed. */
const renew = (quote: Quote, price: number, changes: RangePercents, at: number) => {
  const isOther = price !== quote.price || changes !== quote.changes;
  quote.price = price;
  quote.changes = changes;
  quote.at = at;
  return isOther;
};

const publish = (coinId: Numeric, known: Known, isOther: boolean, tick?: PriceTick) => {
  const { usd, toman } = known;
  if (!isOther || (usd.price === 0 && toman.price === 0)) return known.snapshot;
  known.snapshot = {
    coinId,
    usd: usd.price,
    toman: toman.price,
    percentChange24h: usd.changes['1d'] ?? 0,
    percentChanges: usd.changes,
    irtPercentChanges: toman.changes,
    updatedAt: Date.now(),
  };
  const key = keyOf(coinId);
  prices.delete(key);
  prices.set(key, known);
  listeners.get(key)?.forEach((listener) => listener(tick));
  if (prices.size > mostPrices) trim();
  return known.snapshot;
};

/** What a tick leaves out stays as it was. */
const renewByTick = (quote: Quote, sentPrice: unknown, changes: RangePercents, at: number) => {
  const price = readPrice(sentPrice);
  return (price > 0 || changes !== quote.changes) && renew(quote, price || quote.price, changes, at);
};

/** Takes a tick of the coin's price channel into the store. */
export const publishSocketPrice = (coinId: Numeric, tick: PriceTick) => {
  const known = getKnown(coinId);
  const { usd, toman } = known;
  const now = getPriceTime();
  const isUsdOther = renewByTick(usd, tick.pusd, collectCoinRangePercents(tick, 'socket', usd.changes), now);
  const isTomanOther = renewByTick(toman, tick.pirt, collectCoinIrtRangePercents(tick, 'socket', toman.changes), now);
  return publish(coinId, known, isUsdOther || isTomanOther, tick);
};

/** The day's change belongs to its price: that to another one is unknown until a record or a tick tells it. */
const getChangesFor = ({ price, changes }: Quote, next: number) =>
  price === next ? changes : { ...changes, '1d': undefined };

const isDayUnknown = (quote?: Quote) => quote && '1d' in quote.changes && quote.changes['1d'] === undefined;

/** Takes the prices of a record into the store, but for those that are older than what is there. */
export const seedLivePriceFromCoin = (coin: PricedCoin | null | undefined) => {
  if (!coin?.id) return undefined;
  const known = getKnown(coin.id);
  const { usd, toman } = known;
  const at = coin.pricedAt ?? 0;
  const [usdPrice, tomanPrice] = [readPrice(coin.usd), readPrice(coin.toman)];
  const isUsdOther =
    usdPrice > 0 &&
    at >= usd.at &&
    renew(usd, usdPrice, collectCoinRangePercents(coin, 'coin', getChangesFor(usd, usdPrice)), at);
  const isTomanOther =
    tomanPrice > 0 &&
    at >= toman.at &&
    renew(toman, tomanPrice, collectCoinIrtRangePercents(coin, 'coin', getChangesFor(toman, tomanPrice)), at);
  return publish(coin.id, known, isUsdOther || isTomanOther);
};

export const getLivePriceSnapshot = (coinId: CoinId) => prices.get(keyOf(coinId))?.snapshot;

/** What other pages have shown since a record was new, as one tick. */
export const getPricesSince = ({ id, pricedAt = 0 }: Pick<PricedCoin, 'pricedAt'> & { id: Numeric }) => {
  const { usd, toman } = prices.get(keyOf(id)) ?? {};
  const newUsd = usd && usd.at > pricedAt ? usd : undefined;
  const newToman = toman && toman.at > pricedAt ? toman : undefined;
  if (!newUsd && !newToman) return undefined;
  const news: PriceNews = {
    ...tellRangePercents(newUsd?.changes ?? {}, newToman?.changes ?? {}),
    pusd: newUsd?.price,
    pirt: newToman?.price,
    isUsdChangeUnknown: isDayUnknown(newUsd),
    isTomanChangeUnknown: isDayUnknown(newToman),
  };
  return news;
};

export const subscribeToLivePrice = (coinId: CoinId, listener: Listener) => {
  const key = keyOf(coinId);
  if (!key) return () => {};
  const own = listeners.get(key) ?? new Set();
  listeners.set(key, own.add(listener));
  return () => {
    own.delete(listener);
    if (!own.size && listeners.get(key) === own) listeners.delete(key);
  };
};

/** Tells what the record lacks, now and whenever any page is told something newer, until the returned operation is called. */
export const followNewestPrices = (record: PricedCoin & { id: Numeric }, onNews: (news: PriceNews) => void) => {
  const catchUp = (news: PriceNews | undefined = getPricesSince(record)) => news && onNews(news);
  seedLivePriceFromCoin(record);
  catchUp();
  return subscribeToLivePrice(record.id, catchUp);
};

/** The coin's latest price; redraws the component only when a value of this coin changed. */
export const useLivePrice = (coinId: CoinId) =>
  useSyncExternalStore(
    (listener) => subscribeToLivePrice(coinId, listener),
    () => getLivePriceSnapshot(coinId),
  );
