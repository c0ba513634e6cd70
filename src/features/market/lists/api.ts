import { Get } from '@/data/requests/http';
import type { QueryParams } from '@/data/serverLists/requestMode';

export const apiGetMarketListPage = async (endpoint: string, query: QueryParams, signal?: AbortSignal) => {
  const reply = await Get({ url: endpoint, query, isPublic: true, signal }).promise;
  if (signal?.aborted || 'cancelled' in reply) throw new Error('Market list request cancelled');
  if (!Array.isArray(reply.data)) throw new Error('Invalid market list response');
  return reply.data as unknown[];
};
