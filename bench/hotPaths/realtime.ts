/*
 * Keeps one listener per channel name, so that bench/hotPaths/livePrices.ts can call it directly
 * without a connection.
 */
import type { PriceTick } from '@/data/coins/priceTick';

/** Who listens to which channel. */
export const channels = new Map<string, (tick: PriceTick) => void>();

export const acquireRealtimeClient = () => () => {};

export const subscribeToChannel = (name: string, listener: (tick: PriceTick) => void) => {
  // A second listener for the same name replaces the first.
  channels.set(name, listener);
  return () => channels.delete(name);
};
