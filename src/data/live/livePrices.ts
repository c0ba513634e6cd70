import { useSyncExternalStore } from 'react';

import type { CoinModel } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';
import type { PriceTick } from '@/data/coins/priceTick';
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

type PricedCoin = Partial<Pick<CoinModel, 'id' | 'usd' | 'toman'>> & CoinChanges;

const mostSnapshots = 500;

/** By coin id as text, the oldest change first. */
const snapshots = new Map<string, LivePriceSnapshot>();
const listeners = new Map<string, Set<() => void>>();

const keyOf = (coinId: CoinId) => (coinId ? String(coinId) : '');

/** A price of 0 means that the sender has none, so it never replaces a known one. */
const readPrice = (sent: unknown, known = 0) => {
  const price = readNumber(sent);
  return price !== undefined && price > 0 ? price : known;
};

const trim = () => {
  for (const key of snapshots.keys()) {
    if (snapshots.size <= mostSnapshots) return;
    if (!listeners.has(key)) snapshots.delete(key);
  }
};

const publish = (
  coinId: Numeric,
  sentUsd: unknown,
  sentToman: unknown,
  changes: Parameters<typeof collectCoinRangePercents>[0],
  mode: 'coin' | 'socket',
  updatedAt = Date.now(),
) => {
  const key = keyOf(coinId);
  const current = snapshots.get(key);
  const usd = readPrice(sentUsd, current?.usd);
  const toman = readPrice(sentToman, current?.toman);
  if (usd === 0 && toman === 0) return current;

  const percentChanges = collectCoinRangePercents(changes, mode, current?.percentChanges);
  const irtPercentChanges = collectCoinIrtRangePercents(changes, mode, current?.irtPercentChanges);
  if (
    usd === current?.usd &&
    toman === current.toman &&
    percentChanges === current.percentChanges &&
    irtPercentChanges === current.irtPercentChanges
  ) {
    return current;
  }

  const percentChange24h = percentChanges['1d'] ?? 0;
  const snapshot = { coinId, usd, toman, percentChange24h, percentChanges, irtPercentChanges, updatedAt };
  snapshots.delete(key);
  snapshots.set(key, snapshot);
  listeners.get(key)?.forEach((listener) => listener());
  if (snapshots.size > mostSnapshots) trim();
  return snapshot;
};

/** Takes a tick of the coin's price channel into the store. */
export const publishSocketPrice = (coinId: Numeric, tick: PriceTick) =>
  publish(coinId, tick.pusd, tick.pirt, tick, 'socket');

export const getLivePriceSnapshot = (coinId: CoinId) => snapshots.get(keyOf(coinId));

/** When a record was first asked about: it was new then. */
const seenAt = new WeakMap<object, number>();

/** Takes the prices of a record into the store, unless those there are newer than the record. */
export const seedLivePriceFromCoin = (
  coin: PricedCoin | null | undefined,
  newAt = (coin && seenAt.get(coin)) ?? Date.now(),
) => {
  if (!coin?.id) return undefined;
  const known = getLivePriceSnapshot(coin.id);
  // what came "later" than now came before the clock was set back
  const isNewer = known && known.updatedAt > newAt && known.updatedAt <= Date.now();
  return isNewer ? known : publish(coin.id, coin.usd, coin.toman, coin, 'coin', newAt);
};

/** What has come since the record was new, to whatever page, as one tick. */
export const getPricesSince = (coin: { id: Numeric }): PriceTick | undefined => {
  const seen = seenAt.get(coin);
  if (seen === undefined) seenAt.set(coin, Date.now());
  const live = getLivePriceSnapshot(coin.id);
  if (seen === undefined || !live || live.updatedAt <= seen) return undefined;
  return { pusd: live.usd, pirt: live.toman, ...tellRangePercents(live.percentChanges, live.irtPercentChanges) };
};

export const subscribeToLivePrice = (coinId: CoinId, listener: () => void) => {
  const key = keyOf(coinId);
  if (!key) return () => {};
  const own = listeners.get(key) ?? new Set();
  listeners.set(key, own.add(listener));
  return () => {
    own.delete(listener);
    if (!own.size && listeners.get(key) === own) listeners.delete(key);
  };
};

/** The coin's latest price; redraws the component only when a value of this coin changed. */
export const useLivePrice = (coinId: CoinId) =>
  useSyncExternalStore(
    (listener) => subscribeToLivePrice(coinId, listener),
    () => getLivePriceSnapshot(coinId),
  );
