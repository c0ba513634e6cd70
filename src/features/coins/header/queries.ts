import { queryOptions, useQuery } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readCachedJson, writeCachedJson } from '@/data/cache/snapshots';
import type { Numeric } from '@/data/coins/numeric';
import { readRecord } from '@/data/requests/readers';

import { apiGetMarketAltcoinSeason, apiGetMarketHeader } from './api';
import { isMarketHeaderBase, type MarketHeaderBase, mergeMarketHeader } from './models';

const HEADER_SNAPSHOT = 'cached_market_header_base';
const SEASON_SNAPSHOT = 'cached_market_header_altcoin_season';

const persistMarketHeaderBase = (header: MarketHeaderBase) => writeCachedJson(HEADER_SNAPSHOT, header);

const persistMarketAltcoinSeason = (value: Numeric) => writeCachedJson(SEASON_SNAPSHOT, { value });

const fetchHeader = async () => {
  const header = await apiGetMarketHeader();
  if (!isMarketHeaderBase(header)) throw new Error('Invalid market header response');
  persistMarketHeaderBase(header);
  return header;
};

const readHeaderSnapshot = () => {
  const header = readCachedJson(HEADER_SNAPSHOT);
  return isMarketHeaderBase(header) ? header : undefined;
};

export const getMarketHeaderBaseQueryOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.market.headerBase,
    queryFn: fetchHeader,
    initialData: readHeaderSnapshot,
    ...keepFor(STALE.MINUTES.FIFTEEN),
  });

const fetchAltcoinSeason = async () => {
  const value = (await apiGetMarketAltcoinSeason())?.value ?? 0;
  persistMarketAltcoinSeason(value);
  return value;
};

const readSeasonSnapshot = () => {
  const snapshot = readCachedJson(SEASON_SNAPSHOT);
  return snapshot === undefined ? undefined : ((readRecord(snapshot).value ?? 0) as Numeric);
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
