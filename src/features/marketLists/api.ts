import { Get } from '@/data/requests/http';
import type { QueryParams } from '@/data/serverLists/requestMode';

export const apiGetMarketListPage = async (endpoint: string, query: QueryParams, signal?: AbortSignal) => {
  const { data } = await Get({ url: endpoint, query, isPublic: true, hasPrices: true, signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid market list response');
  return data as unknown[];
};
