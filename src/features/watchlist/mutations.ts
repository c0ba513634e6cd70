import { type InfiniteData, type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';

import { QUERY_KEYS } from '@/data/cache/queryKeys';
import type { Numeric } from '@/data/coins/numeric';

import {
  apiAddCoins,
  apiAddCoinsToDefault,
  apiCloneWatchlist,
  apiCreateDefaultWatchlist,
  apiCreateWatchlist,
  apiDeleteWatchlist,
  apiEditWatchlist,
  apiGetWatchlistCollection,
  apiLikeWatchlist,
  apiRemoveCoins,
  apiUpdateWatchlistOrder,
  type WatchlistFields,
} from './api';
import { getItemWatchlist, type WatchListModel, type WatchListsItemModel } from './models';
import {
  getWatchlistDetailQueryOptions,
  setDefaultWatchlistQueryData,
  setWatchlistOrder,
  setWatchlistQueryData,
} from './queries';
import { useReportFailure } from './useReportFailure';

const ownCollections = ['user', 'watchlist', 'collection'];
const publicCollections = ['user', 'public', 'watchlists'];

/** Renews what screens show of any watchlist, and of this one in full. Never fails. */
export const invalidateWatchlistQueries = async (queryClient: QueryClient, watchlistId?: Numeric | null) => {
  const keys: unknown[][] = [QUERY_KEYS.user.defaultWatchlist, ownCollections, publicCollections];
  if (watchlistId)
    keys.push(QUERY_KEYS.user.watchlistDetail(watchlistId), QUERY_KEYS.public.watchlistDetail(watchlistId));
  await Promise.allSettled(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
};

const refetchOwnCollections = (queryClient: QueryClient) =>
  queryClient.refetchQueries({ queryKey: ownCollections, type: 'all' });

type Effects = {
  /** The answer is the default list, whether it says so or not. */
  isDefault?: boolean;
  changesCollections?: boolean;
};

/** A change that is answered with the changed list, or with null when the reply names none: it is done all the same. */
const useListMutation = <Variables extends { watchlistId?: Numeric }>(
  send: (variables: Variables) => Promise<WatchListModel | null>,
  { isDefault, changesCollections }: Effects = {},
) => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: send,
    onSuccess: async (list, { watchlistId }) => {
      await invalidateWatchlistQueries(queryClient, list?.watchlist_id ?? watchlistId);
      if (changesCollections) await refetchOwnCollections(queryClient);
      if (!list) return;
      setWatchlistQueryData(queryClient, list);
      if (isDefault || list.is_default) setDefaultWatchlistQueryData(queryClient, { data: list, status: 'success' });
    },
  });
};

type Assets = { watchlistId?: undefined; assets: number[] };

export const useAddCoinsToWatchlistMutation = () => useListMutation(apiAddCoins);
export const useRemoveCoinsFromWatchlistMutation = () => useListMutation(apiRemoveCoins);
export const useAddCoinsToDefaultWatchlistMutation = () =>
  useListMutation<Assets>(apiAddCoinsToDefault, { isDefault: true });
export const useCreateDefaultWatchlistMutation = () =>
  useListMutation<Assets>(apiCreateDefaultWatchlist, { isDefault: true });
export const useEditWatchlistMutation = () => useListMutation(apiEditWatchlist, { changesCollections: true });

/** An answer without the new list is no failure: the user's lists have it, and no two of them share a name. */
const createWatchlist = async (fields: WatchlistFields) => {
  const created = await apiCreateWatchlist(fields);
  if (created) return created;
  const { data: lists } = await apiGetWatchlistCollection({ page: 1, isPublic: false });
  return lists.find(({ name }) => name === fields.name.trim());
};

export const useCreateWatchlistMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: createWatchlist,
    onSuccess: async (item) => {
      await invalidateWatchlistQueries(queryClient, item?.id);
      await refetchOwnCollections(queryClient);
      if (item) setWatchlistQueryData(queryClient, getItemWatchlist(item));
    },
  });
};

export const useDeleteWatchlistMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: apiDeleteWatchlist,
    onSuccess: async () => {
      // not the list itself, which is gone
      await invalidateWatchlistQueries(queryClient);
      await refetchOwnCollections(queryClient);
    },
  });
};

type Like = { watchlistId: Numeric; liked: boolean };
type Liked = Pick<WatchListModel, 'user_liked' | 'like_count'>;

const changeLike = <List extends Liked>(list: List, liked: boolean): List =>
  list.user_liked === liked
    ? list
    : { ...list, user_liked: liked, like_count: Math.max(0, list.like_count + (liked ? 1 : -1)) };

/** Shows a like wherever the list is shown, before the server knows of it. */
const showLike = (queryClient: QueryClient, { watchlistId, liked }: Like) => {
  const isLiked = ({ id }: WatchListsItemModel) => String(id) === String(watchlistId);
  queryClient.setQueriesData<InfiniteData<{ data: WatchListsItemModel[] }>>(
    { queryKey: publicCollections },
    (lists) =>
      lists && {
        ...lists,
        pages: lists.pages.map((page) => ({
          ...page,
          data: page.data.map((item) => (isLiked(item) ? changeLike(item, liked) : item)),
        })),
      },
  );
  queryClient.setQueryData(getWatchlistDetailQueryOptions({ watchlistId, isPublic: true }).queryKey, (detail) =>
    detail?.data ? { ...detail, data: changeLike(detail.data, liked) } : detail,
  );
};

const LIKE_KEY = ['watchlist', 'like'];

export const useToggleWatchlistLikeMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationKey: LIKE_KEY,
    mutationFn: apiLikeWatchlist,
    onMutate: (like) => showLike(queryClient, like),
    onError: (_failure, { watchlistId, liked }) => showLike(queryClient, { watchlistId, liked: !liked }),
    onSettled: async (_reply, _failure, { watchlistId }) => {
      // what the server says before it knows of the last press would undo that
      const isLast = queryClient.isMutating({ mutationKey: LIKE_KEY }) === 1;
      if (isLast) await invalidateWatchlistQueries(queryClient, watchlistId);
    },
  });
};

export const useCloneWatchlistMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: apiCloneWatchlist,
    onSuccess: (item) => invalidateWatchlistQueries(queryClient, item?.id),
  });
};

export const useUpdateWatchlistOrderMutation = () => {
  const queryClient = useQueryClient();
  const reportFailure = useReportFailure();
  return useMutation({
    mutationFn: apiUpdateWatchlistOrder,
    onError: reportFailure,
    onSuccess: async (_reply, order) => {
      setWatchlistOrder(queryClient, order);
      // what is on its way may still have the former order
      await queryClient.invalidateQueries({ queryKey: ['user', 'watchlist'], fetchStatus: 'fetching' });
    },
  });
};
