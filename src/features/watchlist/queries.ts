import { keepPreviousData, type QueryClient, queryOptions } from '@tanstack/react-query';

import { checkJwtIsExist } from '@/core/utils/account';
import { figures, keepFor, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeById, getIds } from '@/data/cache/paging';
import { useInfiniteQuery, useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readCachedJson, writeUserJson } from '@/data/cache/snapshots';
import { withQueryFields } from '@/data/cache/withQueryFields';
import type { Numeric } from '@/data/coins/numeric';
import { isNotFound } from '@/data/requests/errors';
import { readRecord } from '@/data/requests/readers';
import { useIsSignedIn } from '@/data/session/owner';

import {
  apiGetDefaultWatchlist,
  apiGetOwnWatchlists,
  apiGetWatchlistCollection,
  apiGetWatchlistDetail,
  type CollectionOptions,
} from './api';
import { normalizeWatchlist, type WatchListModel } from './models';
import { orderCoins } from './order';

const SNAPSHOT_KEY = 'cached_default_watchlist';

/** `data` is null for a user without a default list. */
type DefaultWatchlist = { data: WatchListModel | null; meta?: unknown; status?: string };

const keepSnapshot = (value: DefaultWatchlist) => {
  writeUserJson(SNAPSHOT_KEY, value);
  return value;
};

const fetchDefaultWatchlist = async (): Promise<DefaultWatchlist> => {
  try {
    return keepSnapshot(await apiGetDefaultWatchlist());
  } catch (failure) {
    if (!isNotFound(failure)) throw failure;
    return keepSnapshot({ data: null, status: 'success' });
  }
};

const readSnapshot = (): DefaultWatchlist | undefined => {
  const snapshot = checkJwtIsExist() ? readCachedJson(SNAPSHOT_KEY) : undefined;
  return snapshot ? { data: normalizeWatchlist(readRecord(snapshot).data) } : undefined;
};

export const getDefaultWatchlistQueryOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.user.defaultWatchlist,
    queryFn: fetchDefaultWatchlist,
    initialData: readSnapshot,
    ...keepFor(STALE.MINUTES.FIFTEEN),
    refetchOnMount: 'always',
    ...figures,
  });

/** The signed-in user's bookmarks. */
export const useDefaultWatchlist = () => useQuery({ ...getDefaultWatchlistQueryOptions(), enabled: useIsSignedIn() });

/** Makes a list the default one on this phone. With `normalize` off it is taken as it is, in the order on screen. */
export const setDefaultWatchlistQueryData = (
  queryClient: QueryClient,
  value: DefaultWatchlist = { status: 'success', data: null },
  { normalize = true }: { normalize?: boolean } = {},
) => {
  const next = normalize ? { ...value, data: normalizeWatchlist(value.data) } : value;
  const { queryKey } = getDefaultWatchlistQueryOptions();
  queryClient.setQueryData(queryKey, next);
  // in the order on screen, which the server may not have yet
  keepSnapshot(queryClient.getQueryData(queryKey) ?? next);
};

type DetailOptions = { watchlistId?: Numeric; isPublic?: boolean };

const getDetailKey = ({ watchlistId = '', isPublic }: DetailOptions) =>
  isPublic ? QUERY_KEYS.public.watchlistDetail(watchlistId) : QUERY_KEYS.user.watchlistDetail(watchlistId);

export const getWatchlistDetailQueryOptions = ({ watchlistId = '', isPublic = false }: DetailOptions) =>
  queryOptions({
    queryKey: getDetailKey({ watchlistId, isPublic }),
    queryFn: () => apiGetWatchlistDetail({ watchlistId, isPublic }),
    ...keepFor(STALE.MINUTES.FIVE),
    ...figures,
  });

/** One of the user's own lists. */
export const useWatchlistDetailQuery = (watchlistId?: Numeric) =>
  useQuery({ ...getWatchlistDetailQueryOptions({ watchlistId }), enabled: Boolean(watchlistId) });

/** Somebody's public list; the former one stays until it is there. */
export const usePublicWatchlistQuery = (watchlistId: Numeric) =>
  useQuery({ ...getWatchlistDetailQueryOptions({ watchlistId, isPublic: true }), placeholderData: keepPreviousData });

/** Takes over one of the user's lists as the server has answered it. */
export const setWatchlistQueryData = (queryClient: QueryClient, list: WatchListModel) =>
  queryClient.setQueryData(getWatchlistDetailQueryOptions({ watchlistId: list.watchlist_id }).queryKey, {
    data: list,
    meta: undefined,
  });

type Order = { watchlistId: Numeric; assets: number[] };

/** Puts the coins of one of the user's lists in an order, wherever this phone holds the list. */
export const setWatchlistOrder = (queryClient: QueryClient, { watchlistId, assets }: Order) => {
  const reorder = (list: WatchListModel) => ({ ...list, coins: orderCoins(list.coins, assets) });
  const standard = queryClient.getQueryData(getDefaultWatchlistQueryOptions().queryKey);
  if (standard?.data && String(standard.data.watchlist_id) === String(watchlistId)) {
    setDefaultWatchlistQueryData(queryClient, { ...standard, data: reorder(standard.data) }, { normalize: false });
  }
  queryClient.setQueryData(getWatchlistDetailQueryOptions({ watchlistId }).queryKey, (detail) =>
    detail?.data ? { ...detail, data: reorder(detail.data) } : detail,
  );
};

export const getWatchlistCollectionInfiniteQueryOptions = (options: CollectionOptions) => {
  const { ownerId, search, sort, isPublic = true } = options;
  const key = { page: 1, ownerId, search, sort };
  return pagedQueryOptions({
    queryKey: isPublic ? QUERY_KEYS.public.watchlists(key) : QUERY_KEYS.user.watchlistCollection({ ...key, isPublic }),
    queryFn: ({ pageParam, signal }) => apiGetWatchlistCollection({ ...options, page: pageParam, signal }),
    getKeys: ({ data }) => getIds(data),
    ...keepFor(STALE.HOURS.ONE),
  });
};

/** Public watchlists, one owner's, or the user's own, page by page. */
export const useWatchlistCollectionInfiniteQuery = ({
  enabled = true,
  ...options
}: CollectionOptions & { enabled?: boolean }) => {
  const query = useInfiniteQuery({ ...getWatchlistCollectionInfiniteQueryOptions(options), enabled });
  return withQueryFields(query, {
    watchlists: dedupeById(query.data?.pages.flatMap((page) => page.data) ?? []),
    endOfList: !query.hasNextPage,
  });
};

/** The ids of the user's lists that were there when a page began to create one. */
export const useWatchlistsBefore = (enabled = true) =>
  useQuery({
    queryKey: QUERY_KEYS.user.watchlistsBefore,
    queryFn: async ({ signal }) => (await apiGetOwnWatchlists(signal)).map(({ id }) => id),
    enabled,
    staleTime: Infinity,
    gcTime: 0,
  }).data;
