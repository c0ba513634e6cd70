/*
 * Gives market figures for a moment in time, from seeded curves and from market caps. No state is
 * kept, so the same time gives the same two indices again.
 */
import { findAsset } from './assets.ts';
import { swing } from './noise.ts';
import { DAY, marketCapAt, totalMarketCapAt } from './prices.ts';

const between = (value: number) => Math.round(Math.min(Math.max(value, 3), 97));

/**
 * The waves add up to at most 50 either way, so the raw value runs from 2 to 102 and the limits of
 * 3 and 97 do cut it.
 */
export const fearAndGreedAt = (time: number): number =>
  between(52 + 34 * swing(77, time / (45 * DAY)) + 16 * swing(78, time / (8 * DAY)));

export const altcoinSeasonAt = (time: number): number => between(44 + 40 * swing(79, time / (60 * DAY)));

export const DOMINANT_SLUGS = ['bitcoin', 'ethereum', 'tether', 'bnb', 'solana'];

/** Share of an asset in the whole crypto market, in percent. */
export const dominanceAt = (slug: string, time: number, total = totalMarketCapAt(time)): number | undefined => {
  // An unknown slug or a missing market cap gives undefined rather than 0.
  const asset = findAsset(slug);
  const value = asset && marketCapAt(asset, time);
  return value === undefined ? undefined : (value / total) * 100;
};
