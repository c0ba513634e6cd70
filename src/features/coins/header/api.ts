import type { Numeric } from '@/data/coins/numeric';
import { Get } from '@/data/requests/http';
import { RequestPriority } from '@/data/requests/queue';

import type { MarketHeaderBase } from './models';

export const apiGetMarketHeader = async () =>
  (await Get<MarketHeaderBase>({ url: '/market/header', isPublic: true }).promise).data;

export const apiGetMarketAltcoinSeason = async () => {
  const options = { url: '/market/altcoin-season', isPublic: true, priority: RequestPriority.LOW };
  return (await Get<{ value?: Numeric }>(options).promise).data;
};
