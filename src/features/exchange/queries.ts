import { queryOptions } from '@tanstack/react-query';

import { figures, STALE } from '@/data/cache/freshness';
import { readListSnapshot, startWithSnapshot, writeListSnapshot } from '@/data/cache/listSnapshot';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeById, getIds } from '@/data/cache/paging';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';

import { apiGetExchangeListPage, apiGetMappedExchanges } from './api';
import { type ExchangeListRequest, getRecommendedExchangeIds, useExchangeListConfig } from './listConfig';
import { ExchangeListRow } from './models';

const getSnapshotKey = (ids: number[]) => `home_exchanges_mapped_v1:${JSON.stringify(ids)}`;

export const getHomeExchangesOptions = (ids: number[]) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.homeExchanges(ids),
    queryFn: async ({ signal }) => {
      const rows = await apiGetMappedExchanges(ids, signal);
      writeListSnapshot(getSnapshotKey(ids), rows);
      return rows;
    },
    ...startWithSnapshot(() =>
      readListSnapshot(getSnapshotKey(ids), (row) => {
        const exchange = ExchangeListRow(row);
        return exchange && ids.includes(exchange.id) ? exchange : undefined;
      }),
    ),
    ...figures,
  });

/** The recommended exchanges, from the last visit at once and renewed whenever `enabled` turns on. */
export const useHomeExchanges = (enabled: boolean) =>
  useQuery({ ...getHomeExchangesOptions(getRecommendedExchangeIds(useExchangeListConfig())), enabled });

export const getExchangeListOptions = (request: ExchangeListRequest) =>
  pagedQueryOptions({
    queryKey: QUERY_KEYS.market.exchangeList({ endpoint: request.endpoint, query: request.query }),
    queryFn: ({ pageParam, signal }) =>
      request.include_ids
        ? apiGetMappedExchanges(request.include_ids, signal)
        : apiGetExchangeListPage(request.endpoint, { ...request.query, [request.pageParam]: pageParam }, signal),
    getKeys: getIds,
    getNextPage: (_last, _pages, page) =>
      request.include_ids || (request.max_pages && page >= request.max_pages) ? undefined : page + 1,
    staleTime: STALE.MINUTES.FIVE,
    ...figures,
  });

/** The full list of exchanges, page by page. */
export const useExchangeList = (request: ExchangeListRequest) => {
  const query = usePagedQuery(getExchangeListOptions(request));
  return { query, rows: dedupeById(query.data?.pages.flat() ?? []) };
};
