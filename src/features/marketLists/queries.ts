/*
 * Supplies the rows of a market list page by page and the configuration that says what the list
 * can do. A request passes through the query options to `fetchPage`, which loads one page and
 * normalizes its rows. The first page is also kept as a snapshot: it is read as initial data when
 * the cache has nothing for the request, and written again once fetched rows are shown.
 */
import { useEffect } from 'react';

import { figures, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import type { MarketKind } from '@/data/coins/marketKind';
import { useFilterQuery } from '@/data/remoteConfig';
import { requireUsable } from '@/data/requests/readers';
import { getPagedRowKey, normalizeHomeMarketAssets } from '@/features/coins';

import { apiGetMarketListPage } from './api';
import { type MarketListRequest, withPage } from './request';
import { resolveMarketListConfig } from './resolveConfig';
import { getNextMarketListPage, type MarketListPage } from './rows';
import { readMarketListSnapshot, writeMarketListSnapshot } from './snapshot';

const fetchPage = async (
  kind: MarketKind,
  request: MarketListRequest,
  page: number,
  signal: AbortSignal,
): Promise<MarketListPage> => {
  const rows = await apiGetMarketListPage(request.endpoint, withPage(request, page), signal);
  // `rawLength` counts the rows as they came, so a row lost in normalizing does not make a full
  // page look short when the next page is worked out.
  return { items: requireUsable(rows, normalizeHomeMarketAssets(rows, kind)), rawLength: rows.length };
};

/**
 * Endpoint and query are part of the key, so each combination of filters and order that changes
 * them has pages of its own in the cache.
 */
const getMarketListOptions = (kind: MarketKind, request: MarketListRequest) =>
  pagedQueryOptions({
    queryKey: QUERY_KEYS.market.fullList(kind, { endpoint: request.endpoint, query: request.query }),
    // The signal is passed on so that a query that is cancelled can also stop its request.
    queryFn: ({ pageParam, signal }) => fetchPage(kind, request, pageParam, signal),
    getKeys: ({ items }) => items.map(getPagedRowKey),
    getNextPage: (last, _pages, lastPage) => getNextMarketListPage(request, last, lastPage),
    initialData: () => readMarketListSnapshot(kind, request),
    // shown at once and renewed behind
    initialDataUpdatedAt: 0,
    staleTime: STALE.MINUTES.ONE,
    ...figures,
  });

/** The rows of a market, page by page. */
export const useMarketList = (kind: MarketKind, request: MarketListRequest, enabled = true) => {
  const query = usePagedQuery({ ...getMarketListOptions(kind, request), enabled }, request.sort_mode === 'client');
  const firstPage = query.data?.pages[0];
  // The snapshot enters the cache with the time 0, so a later time means that rows were really
  // fetched. Without this check the snapshot would be written back over itself before any answer
  // came.
  const isFetched = query.dataUpdatedAt > 0;
  // also when it was in the cache: the next visit asks for what was shown last
  useEffect(() => {
    // Runs again for a new `request` object even if its content is the same, so callers do well to
    // keep the object stable between renders.
    if (isFetched && firstPage) writeMarketListSnapshot(kind, request, firstPage);
  }, [kind, request, isFetched, firstPage]);
  return query;
};

/** What the full list of a market can do, as the remote configuration says now. */
export const useMarketListConfig = (kind: MarketKind) => resolveMarketListConfig(useFilterQuery().data, kind);
