import { queryOptions } from '@tanstack/react-query';

import { figures, keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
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
    // shown at once and renewed behind: the snapshot may be days old
    initialDataUpdatedAt: 0,
    staleTime: STALE.MINUTES.FIFTEEN,
    gcTime: STALE.MINUTES.FIFTEEN,
    ...figures,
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
    ...figures,
  });

/** The market-wide figures, the rate from dollars to Toman among them. `data` always has every field. */
export const useMarketHeaderQuery = () => {
  const headerBaseQuery = useQuery(getMarketHeaderBaseQueryOptions());
  const altcoinSeasonQuery = useQuery(getAltcoinSeasonQueryOptions());
  return { data: mergeMarketHeader(headerBaseQuery.data, altcoinSeasonQuery.data) };
};
