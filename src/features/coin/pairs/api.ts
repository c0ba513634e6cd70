import { Get } from '@/data/requests/http';
import { readNumber, readRecord, readRows } from '@/data/requests/readers';

import { type CoinPair, normalizeCoinPair } from './models';

/** The markets of the coin with the slug `base`, on request only those in one currency. */
export type CoinPairsKey = { base: string; quote?: string };

export type CoinPairsPage = {
  items: CoinPair[];
  /** In the whole list. */
  count: number;
};

type Options = CoinPairsKey & { page: number; signal?: AbortSignal };

export const apiGetCoinPairsPage = async ({ base, quote, page, signal }: Options): Promise<CoinPairsPage> => {
  const query = { page, base, quote, deprecated: false };
  const { data, meta } = await Get({ url: '/exchanges/pairs/top-pairs', query, isPublic: true, signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid coin pairs response');
  const items = readRows(data, normalizeCoinPair);
  const count = readNumber(readRecord(meta).count);
  return { items, count: count !== undefined && Number.isInteger(count) && count >= 0 ? count : items.length };
};
