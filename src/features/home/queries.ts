import { type QueryClient, queryOptions } from '@tanstack/react-query';

import { figures } from '@/data/cache/freshness';
import { type ListSnapshot, readListSnapshot, startWithSnapshot, writeListSnapshot } from '@/data/cache/listSnapshot';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import type { MarketKind } from '@/data/coins/marketKind';
import { requireUsable } from '@/data/requests/readers';
import {
  apiGetCategories,
  getCategoriesInfiniteQueryOptions,
  persistCategoriesFirstPage,
  readCategoriesSnapshot,
} from '@/features/categories';
import {
  getCachedMarketCoins,
  getHomeMarketPreview,
  HOME_MARKET_BASE_QUERY,
  type HomeMarketAsset,
  normalizeHomeMarketAssets,
  persistMarketCoinsFirstPage,
} from '@/features/coins';
import { apiGetMarketListPage } from '@/features/marketLists';

const endpoints: Record<MarketKind, string> = { crypto: '/market', gold: '/commodity', fiat: '/fiats' };

const snapshotKeys: Record<MarketKind, string> = {
  crypto: 'home_market_page_one_v1:crypto',
  gold: 'home_market_page_one_v1:gold:golds',
  fiat: 'home_market_page_one_v1:fiat',
};

/** The market's coins as its other lists keep them. */
const unsorted = { sort: '', tag: '' };

const fetchFirstPage = async (kind: MarketKind, signal: AbortSignal) => {
  const rows = await apiGetMarketListPage(endpoints[kind], { ...HOME_MARKET_BASE_QUERY[kind], page: 1 }, signal);
  const assets = requireUsable(rows, normalizeHomeMarketAssets(rows, kind));
  // no more than the next start shows: it is read before the first frame
  writeListSnapshot(snapshotKeys[kind], getHomeMarketPreview(assets));
  if (kind === 'crypto') persistMarketCoinsFirstPage(unsorted, rows);
  return assets;
};

const readSnapshot = (kind: MarketKind): ListSnapshot<HomeMarketAsset> | undefined => {
  const own = readListSnapshot(snapshotKeys[kind], (row) => row);
  if (own) return { ...own, items: normalizeHomeMarketAssets(own.items, kind) };
  const coins = kind === 'crypto' ? getCachedMarketCoins(unsorted)?.pages[0] : undefined;
  return coins && { items: normalizeHomeMarketAssets(coins, kind), updatedAt: 0 };
};

export const getHomeMarketFirstPageOptions = (kind: MarketKind) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.homeFirstPage(kind),
    queryFn: ({ signal }) => fetchFirstPage(kind, signal),
    ...startWithSnapshot(() => readSnapshot(kind)),
    ...figures,
  });

/** The top of a market, from the last visit at once and renewed whenever `enabled` turns on. */
export const useHomeMarketFirstPage = (kind: MarketKind, enabled: boolean) =>
  useQuery({ ...getHomeMarketFirstPageOptions(kind), enabled });

const fetchCategories = async (client: QueryClient, signal: AbortSignal) => {
  const categories = await apiGetCategories({ page: 1, signal });
  persistCategoriesFirstPage(categories);
  // the full list opens with this page, unless somebody is looking at it
  const { queryKey } = getCategoriesInfiniteQueryOptions();
  if (!client.getQueryCache().find({ queryKey })?.isActive()) {
    client.setQueryData(queryKey, { pages: [categories], pageParams: [1] });
  }
  return categories;
};

export const getHomeCategoriesOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.public.homeCategories,
    queryFn: ({ client, signal }) => fetchCategories(client, signal),
    ...startWithSnapshot(readCategoriesSnapshot),
    ...figures,
  });

/** The first categories, like the markets above. */
export const useHomeCategories = (enabled: boolean) => useQuery({ ...getHomeCategoriesOptions(), enabled });
