import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';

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
  apiLikeWatchlist,
  apiRemoveCoins,
  apiUpdateWatchlistOrder,
} from './api';
import type { WatchListModel } from './models';
import { setDefaultWatchlistQueryData } from './queries';

const ownCollections = ['user', 'watchlist', 'collection'];

/** Renews what screens show of any watchlist, and of this one in full. Never fails. */
export const invalidateWatchlistQueries = async (queryClient: QueryClient, watchlistId?: Numeric | null) => {
  const keys: unknown[][] = [QUERY_KEYS.user.defaultWatchlist, ownCollections, ['user', 'public', 'watchlists']];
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

/** A change that is answered with the changed list, or with null when the reply names none. */
const useListMutation = <Variables>(
  send: (variables: Variables) => Promise<WatchListModel | null>,
  { isDefault, changesCollections }: Effects = {},
) => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: send,
    onSuccess: async (list) => {
      await invalidateWatchlistQueries(queryClient, list?.watchlist_id);
      if (changesCollections) await refetchOwnCollections(queryClient);
      if (list && (isDefault || list.is_default)) {
        setDefaultWatchlistQueryData(queryClient, { data: list, status: 'success' });
      }
    },
  });
};

export const useAddCoinsToWatchlistMutation = () => useListMutation(apiAddCoins);
export const useRemoveCoinsFromWatchlistMutation = () => useListMutation(apiRemoveCoins);
export const useAddCoinsToDefaultWatchlistMutation = () => useListMutation(apiAddCoinsToDefault, { isDefault: true });
export const useCreateDefaultWatchlistMutation = () => useListMutation(apiCreateDefaultWatchlist, { isDefault: true });
export const useEditWatchlistMutation = () => useListMutation(apiEditWatchlist, { changesCollections: true });

export const useCreateWatchlistMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: apiCreateWatchlist,
    onSuccess: async (item) => {
      await invalidateWatchlistQueries(queryClient, item?.id);
      await refetchOwnCollections(queryClient);
    },
  });
};

export const useDeleteWatchlistMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: async (watchlistId: Numeric) => (await apiDeleteWatchlist(watchlistId)).data,
    onSuccess: async (_reply, watchlistId) => {
      await invalidateWatchlistQueries(queryClient, watchlistId);
      await refetchOwnCollections(queryClient);
    },
  });
};

export const useToggleWatchlistLikeMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: async (like: { watchlistId: Numeric; liked: boolean }) => {
      await apiLikeWatchlist(like);
      return like;
    },
    onSuccess: ({ watchlistId }) => invalidateWatchlistQueries(queryClient, watchlistId),
  });
};

export const useCloneWatchlistMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: apiCloneWatchlist,
    onSuccess: (item) => invalidateWatchlistQueries(queryClient, item?.id),
  });
};

export const useUpdateWatchlistOrderMutation = () => useMutation({ mutationFn: apiUpdateWatchlistOrder });
