/** The least time in ms between two applied live updates of one coin. */
export const UPDATE_THRESHOLD = 5000;

/** Lets at most one tick of a coin through in any five seconds; the ticks in between are dropped. */
export const createTickWindow = () => {
  const accepted = new Map<number, number>();
  return {
    accept: (coinId: number) => {
      const now = Date.now();
      const elapsed = now - (accepted.get(coinId) ?? -Infinity);
      // below 0 the clock was set back, which must not silence the coin
      if (elapsed >= 0 && elapsed < UPDATE_THRESHOLD) return false;
      accepted.set(coinId, now);
      return true;
    },
    forget: (coinId: number) => accepted.delete(coinId),
    clear: () => accepted.clear(),
  };
};
