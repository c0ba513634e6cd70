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
  let updatedAt = -Infinity;
  let source: PriceTick | undefined;
  let update: PriceTick | undefined;
  let held: PriceTick | undefined;

  const isClosed = () => {
    const elapsed = Date.now() - updatedAt;
    // below 0 the clock was set back, which must not silence the coin
    return elapsed >= 0 && elapsed < UPDATE_THRESHOLD;
  };

  return {
    /** What was let through last, while nothing else is. */
    getCurrent: () => (isClosed() ? update : undefined),

    /** Undefined while it is too early. All who ask about one tick get the same answer. */
    accept: (tick: PriceTick) => {
      if (tick === source) return update;
      if (isClosed()) {
        held = addTick(held ?? {}, tick);
        return undefined;
      }
      updatedAt = Date.now();
      source = tick;
      update = held ? addTick(held, tick) : tick;
      held = undefined;
      return update;
    },
  };
};
