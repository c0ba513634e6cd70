import { Get } from '@/data/requests/http';
import { readRecord } from '@/data/requests/readers';
import type { QueryParams } from '@/data/serverLists/requestMode';

import { ExchangeListRow, type ExchangeSource } from './models';

/** The exchanges with these ids, in this order. */
export const apiGetMappedExchanges = async (ids: number[], signal?: AbortSignal) => {
  if (!ids.length) return [];
  const query = { ids: ids.join(',') };
  const { data } = await Get({ url: '/exchanges/mapped', query, isPublic: true, signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid mapped exchanges response');
  const records = data.map(readRecord);
  const found = ids.map((id) => records.find((record) => record.id === id));
  return found.filter((record) => record !== undefined).map(ExchangeListRow);
};

export const apiGetExchangeListPage = async (endpoint: string, query: QueryParams, signal?: AbortSignal) => {
  const { data } = await Get({ url: endpoint, query, isPublic: true, signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid exchanges response');
  return (data as (ExchangeSource | null)[]).flatMap((record) => (record ? [ExchangeListRow(record)] : []));
};
