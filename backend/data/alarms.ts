/*
 * Builds a user's sample alarms from a fixed table, turning each goal into a target that fits the
 * asset's price at the time of the call.
 */
import { findAsset } from './assets.ts';
import { DAY, priceAt, tomanAt } from './prices.ts';

export type Alarm = {
  id: number;
  userId: number;
  assetId: number;
  metric: string;
  base: number;
  /**
   * A number for percent alarms, a text for price alarms.
   */
  target: number | string;
  enabled: boolean;
  repetition: number;
  createdAt: string;
};

// asset, metric, target as a factor of the price or as a percent, switched on, repetition
const TABLE = [
  ['bitcoin', 'price', 1.08, true, 30],
  ['bitcoin', 'price', 0.93, true, 0],
  ['emami-coin', 'price_irt', 1.04, true, 30],
  ['tether', 'price_irt', 0.97, true, 0],
  ['ethereum', 'price_change_percent_24h', 5, true, 30],
  ['solana', 'price_change_percent_1h', -3, true, 0],
  ['notcoin', 'price', 1.15, false, 0],
] as const;

export const sampleAlarms = (userId: number): Alarm[] => {
  const time = Date.now();
  return TABLE.map(([slug, metric, goal, enabled, repetition], index) => {
    // Each slug in the table must name a known asset, as the result is used unchecked.
    const asset = findAsset(slug)!;
    const price = (metric === 'price_irt' ? tomanAt : priceAt)(asset, time) ?? 0;
    // Percent goals are kept as they are, with a base of 0. Price goals are factors: 1.08 on a
    // price of 60,000 gives the target "64800".
    const isPercent = metric.startsWith('price_change');
    return {
      id: 601 + index,
      userId,
      assetId: asset.id,
      metric,
      base: isPercent ? 0 : Number(price.toPrecision(6)),
      target: isPercent ? goal : String(Number((price * goal).toPrecision(4))),
      enabled,
      repetition,
      createdAt: new Date(time - (TABLE.length - index) * 3 * DAY).toISOString(),
    };
  });
};
