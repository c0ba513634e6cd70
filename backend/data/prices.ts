/*
 * Works out prices, changes, market caps and volumes for a given instant without storing a
 * history. logPrice gives a random walk on a logarithmic scale; priceAt takes its distance from
 * the value at ANCHOR and multiplies the table price by the exponential of it. The other figures
 * build on priceAt and dollarInToman, and undefined is passed on where no price exists.
 */
import type { Asset } from './asset.ts';
import { assets, findAsset } from './assets.ts';
import { swing, walk } from './noise.ts';

// Every price is a function of the asset and the instant, so lists, charts, sums and live ticks agree by themselves.

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;
const YEAR = 365 * DAY;

/** The instant at which assets cost what the tables say: this morning, so that a restart changes no price. */
const ANCHOR = Math.floor(Date.now() / DAY) * DAY;
const MARKET_SEED = 11;
const DOLLAR_SEED = 12;
const DOLLAR_IN_TOMAN = 118_400;
/**
 * Weight of the common market walk in a coin. The coin's own walk gets sqrt(1 - 0.65²), about
 * 0.76, so the squares add up to 1 and the overall spread does not grow.
 */
const MARKET_SHARE = 0.65;

const PERIODS = {
  '1h': HOUR,
  '24h': DAY,
  '7d': 7 * DAY,
  '30d': 30 * DAY,
  '3m': 91 * DAY,
  '6m': 182 * DAY,
  '1y': YEAR,
};
export type Period = keyof typeof PERIODS | 'ytd' | 'all';

/** The present, in whole seconds: everything answered within a second shows the same prices. */
export const now = (): number => {
  return Math.floor(Date.now() / 1000) * 1000;
};

const marketMoves = new Map<number, number>();

const marketMove = (time: number): number => {
  const known = marketMoves.get(time);
  if (known !== undefined) return known;
  if (marketMoves.size > 5000) marketMoves.clear();
  const move = walk(MARKET_SEED, time);
  marketMoves.set(time, move);
  return move;
};

const logPrice = (asset: Asset, time: number): number => {
  const seed = asset.id * 131;
  // For a follower this is just its deviation from the leader; priceAt adds the leader's own
  // movement.
  if (asset.follows) return asset.volatility * walk(seed, time);
  // Stays at 0 before launch, which matters when anchorLog asks about an asset launched after
  // ANCHOR.
  const age = Math.max(time - asset.launched, 0);
  const own = walk(seed, time) * Math.sqrt(1 - MARKET_SHARE ** 2);
  const shared = asset.type === 'coin' ? marketMove(time) * MARKET_SHARE : 0;
  // The growth term is -growth at launch and fades towards 0, with about 37 percent left after
  // three years.
  return asset.volatility * (own + shared) - asset.growth * Math.exp(-age / (3 * YEAR));
};

const anchorLogs = new Map<number, number>();

const anchorLog = (asset: Asset): number => {
  let log = anchorLogs.get(asset.id);
  if (log === undefined) {
    log = logPrice(asset, ANCHOR);
    anchorLogs.set(asset.id, log);
  }
  return log;
};

export const dollarInToman = (time: number): number => {
  // At ANCHOR both terms are 0 and the rate is 118,400; a year later the drift alone makes it
  // about 1.38 times that.
  const log = 0.007 * (walk(DOLLAR_SEED, time) - walk(DOLLAR_SEED, ANCHOR)) + (0.32 * (time - ANCHOR)) / YEAR;
  return DOLLAR_IN_TOMAN * Math.exp(log);
};

/** Dollars for one unit, or undefined before the asset existed. */
export const priceAt = (asset: Asset, time: number): number | undefined => {
  if (time < asset.launched) return undefined;
  if (asset.slug === 'ir-toman') return 1 / dollarInToman(time);
  const price = asset.price * Math.exp(logPrice(asset, time) - anchorLog(asset));
  // A leader up 10 percent multiplies the follower's price by 1.1. An asset that follows itself
  // has no leader, which ends the recursion; two assets following each other would never end it.
  const leader = asset.follows && asset.follows !== asset.slug ? findAsset(asset.follows) : undefined;
  return leader ? (price * (priceAt(leader, time) ?? leader.price)) / leader.price : price;
};

export const tomanAt = (asset: Asset, time: number): number | undefined => {
  if (asset.slug === 'ir-toman') return 1;
  const price = priceAt(asset, time);
  return price === undefined ? undefined : price * dollarInToman(time);
};

export const periodStart = (asset: Asset, period: Period, time: number): number => {
  if (period === 'all') return asset.launched;
  if (period === 'ytd') return Date.UTC(new Date(time).getUTCFullYear(), 0, 1);
  return time - PERIODS[period];
};

/** Percent change over a period, or undefined when the asset is younger than that. */
export const changeOver = (
  asset: Asset,
  period: Period,
  time: number,
  currency: 'usd' | 'irt' = 'usd',
): number | undefined => {
  const priceIn = currency === 'usd' ? priceAt : tomanAt;
  const before = priceIn(asset, periodStart(asset, period, time));
  const present = priceIn(asset, time);
  return before === undefined || present === undefined ? undefined : (present / before - 1) * 100;
};

export const marketCapAt = (asset: Asset, time: number): number | undefined => {
  const price = priceAt(asset, time);
  return price === undefined || asset.supply === undefined ? undefined : price * asset.supply;
};

export const volumeAt = (asset: Asset, time: number): number | undefined => {
  const value = marketCapAt(asset, time);
  if (value === undefined || !asset.turnover) return undefined;
  const seed = asset.id * 977;
  // The exponential keeps the factor positive, however far the slow and the fast swing go down.
  return value * asset.turnover * Math.exp(swing(seed, time / (20 * DAY)) + 0.4 * swing(seed + 1, time / (9 * HOUR)));
};

const cryptos = assets.filter((asset) => asset.type === 'coin' && !asset.deprecated);

export const totalMarketCapAt = (time: number): number => {
  // Coins that are not launched yet or have no supply count as 0.
  return cryptos.reduce((sum, coin) => sum + (marketCapAt(coin, time) ?? 0), 0);
};
