import { AppState } from 'react-native';

import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { endChange, showChange } from '@/data/changes/shownChanges';
import type { Numeric } from '@/data/coins/numeric';
import { isRefusal, retryOnce } from '@/data/requests/errors';
import { perSession } from '@/data/session/perSession';

import { apiUpdateWatchlistOrder } from './api';
import type { WatchListModel } from './models';
import { orderCoins } from './order';

export type WatchlistOrder = { watchlistId: Numeric; assets: number[] };

/** The last order of each list whose orders are being sent. */
const getSending = perSession(() => new Map<string, { last: WatchlistOrder }>());
/** Those of which nobody knows whether they have arrived. */
const getUnanswered = perSession(() => new Map<string, WatchlistOrder>());

const nameChange = (watchlistId: Numeric) => `watchlist order ${watchlistId}`;

/** Shows an order in every cached copy of its list, also in replies that were asked for before the server had it. */
export const showOrder = ({ watchlistId, assets }: WatchlistOrder) => {
  const patch = (record: Partial<WatchListModel>) => {
    if (!record.coins || String(record.watchlist_id) !== String(watchlistId)) return record;
    const coins = orderCoins(record.coins, assets);
    return coins.every((coin, place) => coin === record.coins?.[place]) ? record : { ...record, coins };
  };
  showChange({ key: nameChange(watchlistId), patch });
};

const sendLast = async (line: { last: WatchlistOrder }, failures = 0): Promise<void> => {
  const sent = line.last;
  try {
    await apiUpdateWatchlistOrder(sent);
  } catch (failure) {
    if (line.last === sent) {
      if (!retryOnce(failures, failure)) throw failure;
      await sendLast(line, failures + 1);
      return;
    }
  }
  if (line.last !== sent) await sendLast(line);
};

/** The next time that the app is left, or comes back. */
const once = (isActive: boolean, act: () => void) => {
  const subscription = AppState.addEventListener('change', (state) => {
    if ((state === 'active') !== isActive) return;
    subscription.remove();
    act();
  });
};

const sendUnanswered = () => {
  for (const order of getUnanswered().values()) void sendOrder(order).catch(() => {});
};

/** One order of a list after the other, and the last one counts. One that got no answer goes once more on the next return. */
export const sendOrder = async (order: WatchlistOrder) => {
  const key = String(order.watchlistId);
  const [sending, unanswered] = [getSending(), getUnanswered()];
  showOrder(order);
  unanswered.delete(key);
  const underWay = sending.get(key);
  if (underWay) {
    underWay.last = order;
    // an app that is left may be ended before the one on its way is answered
    const sendBeside = () => {
      if (sending.get(key)?.last === order) void apiUpdateWatchlistOrder(order).catch(() => {});
    };
    if (AppState.currentState === 'active') once(false, sendBeside);
    else sendBeside();
    return;
  }

  const line = { last: order };
  sending.set(key, line);
  try {
    await sendLast(line);
    endChange(nameChange(order.watchlistId));
  } catch (failure) {
    if (isRefusal(failure)) {
      endChange(nameChange(order.watchlistId));
      // the former order is only there
      const { defaultWatchlist, watchlistDetail } = QUERY_KEYS.user;
      for (const queryKey of [defaultWatchlist, watchlistDetail(order.watchlistId)])
        void queryClient.invalidateQueries({ queryKey });
    } else {
      unanswered.set(key, line.last);
      once(true, sendUnanswered);
    }
    throw failure;
  } finally {
    sending.delete(key);
  }
};
