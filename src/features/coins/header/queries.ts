import { queryOptions, useQuery } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readCachedJson, writeCachedJson } from '@/data/cache/snapshots';

import { apiGetMarketAltcoinSeason, apiGetMarketHeader } from './api';
import { mergeMarketHeader, readAltcoinSeason, readMarketHeaderBase } from './models';

const HEADER_SNAPSHOT = 'cached_market_header_base';
const SEASON_SNAPSHOT = 'cached_market_header_altcoin_season';

const fetchHeader = async () => {
  const header = await apiGetMarketHeader();
  writeCachedJson(HEADER_SNAPSHOT, header);
  return header;
};

export const getMarketHeaderBaseQueryOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.market.headerBase,
    queryFn: fetchHeader,
    initialData: () => readMarketHeaderBase(readCachedJson(HEADER_SNAPSHOT)),
    ...keepFor(STALE.MINUTES.FIFTEEN),
  });

const fetchAltcoinSeason = async () => {
  const value = await apiGetMarketAltcoinSeason();
  writeCachedJson(SEASON_SNAPSHOT, { value });
  return value;
};

const readSeasonSnapshot = () => {
  const snapshot = readCachedJson(SEASON_SNAPSHOT);
  return snapshot === undefined ? undefined : readAltcoinSeason(snapshot);
};

const getAltcoinSeasonQueryOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.market.altcoinSeason,
    queryFn: fetchAltcoinSeason,
    initialData: readSeasonSnapshot,
    ...keepFor(STALE.MINUTES.FIFTEEN),
  });

/** The market-wide figures, the rate from dollars to Toman among them. `data` always has every field. */
export const useMarketHeaderQuery = () => {
  const headerBaseQuery = useQuery(getMarketHeaderBaseQueryOptions());
  const altcoinSeasonQuery = useQuery(getAltcoinSeasonQueryOptions());
  const queries = [headerBaseQuery, altcoinSeasonQuery] as const;

  const refetch = () => Promise.all(queries.map((query) => query.refetch()));
  const refetchIfStale = () => {
    const oldest = Date.now() - STALE.MINUTES.FIFTEEN;
    return Promise.all(queries.filter((query) => query.dataUpdatedAt < oldest).map((query) => query.refetch()));
  };

  return {
    data: mergeMarketHeader(headerBaseQuery.data, altcoinSeasonQuery.data),
    headerBaseQuery,
    altcoinSeasonQuery,
    isLoading: headerBaseQuery.isLoading && altcoinSeasonQuery.isLoading,
    isFetching: headerBaseQuery.isFetching || altcoinSeasonQuery.isFetching,
    error: headerBaseQuery.error ?? altcoinSeasonQuery.error,
    dataUpdatedAt: Math.max(headerBaseQuery.dataUpdatedAt, altcoinSeasonQuery.dataUpdatedAt),
    refetch,
    refetchIfStale,
  };
};
