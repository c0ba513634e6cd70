/*
 * Requests a coin's chart history for a range, at high priority, and returns it as read by
 * readChartHistory.
 */
import type { Numeric } from '@/data/coins/numeric';
import { Get } from '@/data/requests/http';
import { RequestPriority } from '@/data/requests/queue';

import { readChartHistory } from './models';

export type CoinChartRequest = {
  id: Numeric;
  range: string;
  /** A type of `TCoinDetailChartArray`; none asks for prices. */
  type?: string;
};

export const apiGetCoinDetailChart = async ({ id, range, type }: CoinChartRequest) => {
  // An empty type counts as none: the field is left out instead of being sent empty.
  const query = type ? { id, range, type } : { id, range };
  const options = { url: '/market/chart/coin', query, isPublic: true, priority: RequestPriority.HIGH };
  return readChartHistory((await Get(options).promise).data);
};
