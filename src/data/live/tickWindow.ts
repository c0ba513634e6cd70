import type { PriceTick } from '@/data/coins/priceTick';

/** The least time in ms between two applied live updates of one coin. */
export const UPDATE_THRESHOLD = 5000;

/** A tick names only some figures: what it leaves out stays as the earlier one said. */
const addTick = (earlier: PriceTick, tick: PriceTick) => {
  for (const name in tick) {
    const field = name as keyof PriceTick;
    earlier[field] = tick[field] ?? earlier[field];
  }
  return earlier;
};

/** Lets at most one tick of a coin through in any five seconds, with all that those in between have said. */
export const createTickWindow = () => {
  const accepted = new Map<number, number>();
  const held = new Map<number, PriceTick>();
  return {
    /** Undefined while it is too early. */
    accept: (coinId: number, tick: PriceTick) => {
      const now = Date.now();
      const elapsed = now - (accepted.get(coinId) ?? -Infinity);
      const earlier = held.get(coinId);
      // below 0 the clock was set back, which must not silence the coin
      if (elapsed >= 0 && elapsed < UPDATE_THRESHOLD) {
        held.set(coinId, addTick(earlier ?? {}, tick));
        return undefined;
      }
      accepted.set(coinId, now);
      held.delete(coinId);
      return earlier ? addTick(earlier, tick) : tick;
    },
    forget: (coinId: number) => {
      accepted.delete(coinId);
      held.delete(coinId);
    },
  };
};
