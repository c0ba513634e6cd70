import type { InfiniteData } from '@tanstack/react-query';
import { useEffect } from 'react';

import { type MarketSettings, useMarketSettings } from '@/core/settings/marketSettings';
import { figures, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readCachedJson, writeCachedJson } from '@/data/cache/snapshots';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { type CoinModel, readCoins } from '@/data/coins/coin';
import { type DynamicValues, useFilterQuery } from '@/data/remoteConfig';
import { readRecord } from '@/data/requests/readers';

import { apiGetMarketCoins } from './api';
import { getPagedRowKey } from './mergePages';
import { createSortAscDescString } from './sort';

export type MarketCoinParams = { sort: string; tag: string };

type MarketCoinPages = InfiniteData<CoinModel[], number>;

const getSnapshotKey = ({ sort, tag }: MarketCoinParams) => `cached_market_coins:${sort || 'default'}:${tag || 'all'}`;

export const buildMarketCoinQueryParams = ({
  filters,
  sortCoinTag,
  sortCoinTime,
  sortCoinType,
}: MarketSettings & { filters?: DynamicValues }): MarketCoinParams => ({
  sort: createSortAscDescString({
    sortState: sortCoinType,
    sortCoinTime,
    sortArray: filters?.market_keys_query?.sort,
  }),
  tag: sortCoinTag,
});

/** The list as it was last seen; undefined when what is stored is no list of pages. */
export const getCachedMarketCoins = (params: MarketCoinParams): MarketCoinPages | undefined => {
  const { pages } = readRecord(readCachedJson(getSnapshotKey(params)));
  if (!Array.isArray(pages) || !pages.every(Array.isArray)) return undefined;
  return { pages: pages.map(readCoins), pageParams: pages.map((_page, index) => index + 1) };
};

export const persistMarketCoinsFirstPage = (params: MarketCoinParams, rows: unknown[]) =>
  writeCachedJson(getSnapshotKey(params), { pages: [rows], pageParams: [1] });

export const getMarketCoinsInfiniteQueryOptions = (params: MarketCoinParams) =>
  pagedQueryOptions({
    queryKey: QUERY_KEYS.market.coins(params),
    queryFn: ({ pageParam }) => apiGetMarketCoins({ page: pageParam, ...params }),
    getKeys: (page) => page.map(getPagedRowKey),
    initialData: () => getCachedMarketCoins(params),
    // shown at once and renewed behind: the snapshot may be days old
    initialDataUpdatedAt: 0,
    staleTime: STALE.MINUTES.FIVE,
    gcTime: STALE.MINUTES.FIVE,
    refetchOnReconnect: false,
    retry: false,
    ...figures,
  });

/** The market's coins in the order and category that the user chose. */
export const useMarketCoinsQuery = () => {
  const filters = useFilterQuery().data;
  const { sortCoinTag, sortCoinTime, sortCoinType } = useMarketSettings();
  const params = buildMarketCoinQueryParams({ filters, sortCoinTag, sortCoinTime, sortCoinType });
  const query = usePagedQuery({ ...getMarketCoinsInfiniteQueryOptions(params), enabled: Boolean(filters) });
  const { data, dataUpdatedAt } = query;
  const snapshotKey = getSnapshotKey(params);

  useEffect(() => {
    if (data && dataUpdatedAt) writeCachedJson(snapshotKey, data);
  }, [data, dataUpdatedAt, snapshotKey]);

  return withQueryFields(query, {
    coins: data?.pages.flat() ?? [],
    fetching: query.isFetching,
    fetchingError: query.error ?? undefined,
    fetchingExtraError: query.isFetchNextPageError,
    refreshListDate: dataUpdatedAt,
    params,
  });
};
