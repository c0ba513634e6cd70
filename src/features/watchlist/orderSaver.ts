import type { WatchlistOrder } from './sendOrder';

const REST_MS = 1000;

/** Sends an order once the dragging rests, so that several drops in a row are one request. */
export const createOrderSaver = (save: (order: WatchlistOrder) => void) => {
  let waiting: WatchlistOrder | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const flush = () => {
    clearTimeout(timer);
    const order = waiting;
    waiting = undefined;
    if (order) save(order);
  };

  return {
    /** Sends at once what still waits. */
    flush,
    queue: (order: WatchlistOrder) => {
      if (waiting && waiting.watchlistId !== order.watchlistId) flush();
      clearTimeout(timer);
      waiting = order;
      timer = setTimeout(flush, REST_MS);
    },
  };
};
