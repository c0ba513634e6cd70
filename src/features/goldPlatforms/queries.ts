import { type QueryClient, queryOptions, useQueryClient } from '@tanstack/react-query';

import { figures, STALE } from '@/data/cache/freshness';
import { readListSnapshot, startWithSnapshot, writeListSnapshot } from '@/data/cache/listSnapshot';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeById, getIds } from '@/data/cache/paging';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';

import { apiGetGoldPlatformDetail, apiGetGoldPlatformPairs, apiGetGoldPlatforms } from './api';
import { type GoldPlatformPage, GoldPlatformRecord } from './models';

export const HOME_GOLD_PLATFORMS_LIMIT = 5;
const GOLD_PLATFORMS_PAGE_SIZE = 50;
const SNAPSHOT_KEY = 'home_gold_platforms_v1';

export const getHomeGoldPlatformsOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.market.homeGoldPlatforms,
    queryFn: async ({ signal }) => {
      const { items } = await apiGetGoldPlatforms({ limit: HOME_GOLD_PLATFORMS_LIMIT, offset: 0, signal });
      writeListSnapshot(SNAPSHOT_KEY, items);
      return items;
    },
    ...startWithSnapshot(() => readListSnapshot(SNAPSHOT_KEY, GoldPlatformRecord)),
    ...figures,
  });

/** The first platforms, from the last visit at once and renewed whenever `enabled` turns on. */
export const useHomeGoldPlatforms = (enabled: boolean) => useQuery({ ...getHomeGoldPlatformsOptions(), enabled });

const countRows = ({ received, items }: GoldPlatformPage) => received ?? items.length;

/** Where the next page begins; undefined when the list is complete. */
const getNextGoldPlatformsOffset = (last: GoldPlatformPage, pages: GoldPlatformPage[]) => {
  const loaded = pages.reduce((sum, page) => sum + countRows(page), 0);
  const isComplete = countRows(last) < GOLD_PLATFORMS_PAGE_SIZE || loaded >= (last.total ?? Infinity);
  return isComplete ? undefined : loaded;
};

export const getGoldPlatformListOptions = () =>
  pagedQueryOptions({
    queryKey: QUERY_KEYS.market.goldPlatformList,
    queryFn: ({ pageParam, signal }) =>
      apiGetGoldPlatforms({ limit: GOLD_PLATFORMS_PAGE_SIZE, offset: pageParam, signal }),
    firstPage: 0,
    getKeys: ({ items }) => getIds(items),
    getNextPage: getNextGoldPlatformsOffset,
    staleTime: STALE.MINUTES.FIVE,
    ...figures,
  });

/** All platforms, page by page. */
export const useGoldPlatformList = () => {
  const query = usePagedQuery(getGoldPlatformListOptions());
  return { query, rows: dedupeById(query.data?.pages.flatMap(({ items }) => items) ?? []) };
};

/** The platform as one of the lists shows it. */
export const findCachedGoldPlatform = (client: QueryClient, idOrSlug: number | string) => {
  const home = client.getQueryData(getHomeGoldPlatformsOptions().queryKey) ?? [];
  const list = client.getQueryData(getGoldPlatformListOptions().queryKey)?.pages.flatMap(({ items }) => items) ?? [];
  return [...home, ...list].find(({ id, slug }) => [String(id), slug].includes(String(idOrSlug)));
};

export const useGoldPlatformDetailQuery = (idOrSlug: number | string) => {
  const client = useQueryClient();
  return useQuery({
    queryKey: QUERY_KEYS.market.goldPlatformDetail(idOrSlug),
    queryFn: ({ signal }) => apiGetGoldPlatformDetail(idOrSlug, signal),
    placeholderData: () => findCachedGoldPlatform(client, idOrSlug),
    enabled: Boolean(idOrSlug),
    staleTime: STALE.MINUTES.FIVE,
    ...figures,
  });
};

export const useGoldPlatformPairsQuery = (slug = '') =>
  useQuery({
    queryKey: QUERY_KEYS.market.goldPlatformPairs(slug),
    queryFn: ({ signal }) => apiGetGoldPlatformPairs(slug, signal),
    enabled: Boolean(slug),
    staleTime: STALE.MINUTES.ONE,
    ...figures,
  });
