import { Get } from '@/data/requests/http';
import { readList, readRows } from '@/data/requests/readers';
import type { QueryParams } from '@/data/serverLists/requestMode';

import { ExchangeListRow } from './models';

/** The exchanges with these ids, in this order. */
export const apiGetMappedExchanges = async (ids: number[], signal?: AbortSignal) => {
  if (!ids.length) return [];
  const query = { ids: ids.join(',') };
  const { data } = await Get({ url: '/exchanges/mapped', query, isPublic: true, signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid mapped exchanges response');
  const exchanges = readRows(data, ExchangeListRow);
  return readList(ids, (id) => exchanges.find((exchange) => exchange.id === id));
};

export const apiGetExchangeListPage = async (endpoint: string, query: QueryParams, signal?: AbortSignal) => {
  const { data } = await Get({ url: endpoint, query, isPublic: true, signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid exchanges response');
  return readRows(data, ExchangeListRow);
};
