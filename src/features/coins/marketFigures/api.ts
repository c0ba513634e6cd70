import { Get } from '@/data/requests/http';
import { RequestPriority } from '@/data/requests/queue';

import { readAltcoinSeason, readMarketHeaderBase } from './models';

export const apiGetMarketHeader = async () => {
  const header = readMarketHeaderBase(
    (await Get({ url: '/market/header', isPublic: true, hasPrices: true }).promise).data,
  );
  if (!header) throw new Error('Invalid market header response');
  return header;
};

export const apiGetMarketAltcoinSeason = async () => {
  const options = { url: '/market/altcoin-season', isPublic: true, priority: RequestPriority.LOW };
  return readAltcoinSeason((await Get(options).promise).data);
};
