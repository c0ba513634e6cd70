import type { PriceTick } from '@/data/coins/priceTick';

import { subscribeToChannel } from './realtime';
import { createTickWindow } from './tickWindow';

const followed = new Map<number, { ticks: ReturnType<typeof createTickWindow>; followers: number }>();

/**
 * Tells the prices of a coin at the pace of the app, until the returned operation is called. All followers are told the
 * same at the same time, and a later one at once what the others show: figures that stand side by side agree.
 */
export const followCoin = (coinId: number, onUpdate: (tick: PriceTick) => void) => {
  const coin = followed.get(coinId) ?? { ticks: createTickWindow(), followers: 0 };
  followed.set(coinId, coin);
  coin.followers += 1;
  const current = coin.ticks.getCurrent();
  if (current) onUpdate(current);
  const leave = subscribeToChannel(`price:${coinId}`, (tick) => {
    const update = coin.ticks.accept(tick);
    if (update) onUpdate(update);
  });
  return () => {
    leave();
    coin.followers -= 1;
    if (!coin.followers) followed.delete(coinId);
  };
};
