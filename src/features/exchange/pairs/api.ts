/*
 * Fetches one page of an exchange's pairs, narrowed by a search text and a contract type, and
 * reads each row with `ExchangePair`.
 */
import { Get } from '@/data/requests/http';
import { readRows } from '@/data/requests/readers';

import type { ContractType } from './contractTypes';
import { ExchangePair } from './models';

/**
 * What tells one list of pairs from another; the page is not part of it.
 */
export type ExchangePairsKey = { exchangeSlug: string; search: string; contractType?: ContractType };

type Options = ExchangePairsKey & { page: number; signal?: AbortSignal };

export const apiGetExchangePairs = async ({ page, exchangeSlug, search, contractType, signal }: Options) => {
  // An empty search becomes undefined instead of being passed on as an empty text.
  const query = { page, exchange: exchangeSlug, search: search || undefined, contract_type: contractType };
  const { data } = await Get({ url: '/exchanges/pairs', query, isPublic: true, signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid exchange pairs response');
  return readRows(data, ExchangePair);
};
