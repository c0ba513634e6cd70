import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';

import { useTranlator } from '@/core/language/language';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { changeCount } from '@/data/changes/changeCount';
import { createRecordChange } from '@/data/changes/recordChange';
import { sendAndCheck } from '@/data/changes/sendAndCheck';
import type { Numeric } from '@/data/coins/numeric';
import { createOnce, findNew } from '@/data/publishing/lostAnswer';
import { retryOnce } from '@/data/requests/errors';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import {
  apiAddCoins,
  apiAddCoinsToDefault,
  apiCloneWatchlist,
  apiCreateDefaultWatchlist,
  apiCreateWatchlist,
  apiDeleteWatchlist,
  apiEditWatchlist,
  apiGetDefaultWatchlist,
  apiGetOwnWatchlists,
  apiGetWatchlistDetail,
  apiLikeWatchlist,
  apiRemoveCoins,
  type WatchlistFields,
} from './api';
import { describeWatchlist } from './describeWatchlist';
import { getItemWatchlist, type WatchListModel, type WatchListsItemModel } from './models';
import { setDefaultWatchlistQueryData, setWatchlistQueryData } from './queries';
import { sendOrder } from './sendOrder';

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

type Change<Variables> = {
  send: (variables: Variables) => Promise<WatchListModel | null>;
  /** Whether the list is as if the change had been made. */
  holds: (list: WatchListModel, variables: Variables) => boolean;
  /** The answer is the default list, whether it says so or not. */
  isDefault?: boolean;
  changesCollections?: boolean;
};

/** A change that is answered with the changed list, or with null when the reply names none: it is done all the same. */
const useListMutation = <Variables extends { watchlistId?: Numeric }>({
  send,
  holds,
  isDefault,
  changesCollections,
}: Change<Variables>) => {
  const queryClient = useQueryClient();
  const ask = async (variables: Variables) => {
    const { watchlistId } = variables;
    const { data } = await (watchlistId ? apiGetWatchlistDetail({ watchlistId }) : apiGetDefaultWatchlist());
    return data && holds(data, variables) ? data : undefined;
  };
  return useMutation({
    mutationFn: (variables: Variables) =>
      sendAndCheck(
        () => send(variables),
        () => ask(variables),
      ),
    retry: retryOnce,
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
type Coins = { assets: number[] };

const hasCoin = ({ coins }: WatchListModel, id: number) => coins.some((coin) => coin.id === id);
const hasAll = (list: WatchListModel, { assets }: Coins) => assets.every((id) => hasCoin(list, id));
const hasNone = (list: WatchListModel, { assets }: Coins) => !assets.some((id) => hasCoin(list, id));

export const useAddCoinsToWatchlistMutation = () => useListMutation({ send: apiAddCoins, holds: hasAll });
export const useRemoveCoinsFromWatchlistMutation = () => useListMutation({ send: apiRemoveCoins, holds: hasNone });
export const useAddCoinsToDefaultWatchlistMutation = () =>
  useListMutation<Assets>({ send: apiAddCoinsToDefault, holds: hasAll, isDefault: true });
export const useCreateDefaultWatchlistMutation = () =>
  useListMutation<Assets>({ send: apiCreateDefaultWatchlist, holds: hasAll, isDefault: true });
export const useEditWatchlistMutation = () =>
  useListMutation({
    send: apiEditWatchlist,
    // a mark that is left out stays as it is
    holds: (list, { body: { name, is_default: isDefault, is_public: isPublic } }) =>
      list.name === name.trim() &&
      [undefined, Boolean(list.is_default)].includes(isDefault) &&
      [undefined, Boolean(list.is_public)].includes(isPublic),
    changesCollections: true,
  });

type Creation = {
  /** What is asked for: the same for each try. */
  fields: { name: string };
  create: () => Promise<WatchListsItemModel | undefined>;
  known?: readonly Numeric[];
};

const createList = ({ fields, create, known }: Creation) =>
  createOnce({
    name: `watchlist ${JSON.stringify(fields)}`,
    // an answer without the new list is no failure: the user's lists have it, and no two of them share a name
    create: async () =>
      (await create()) ?? (await apiGetOwnWatchlists()).find(({ name }) => name === fields.name.trim()),
    find: () => findNew(apiGetOwnWatchlists, fields.name, known),
  });

type NewList = WatchlistFields & {
  /** The ids of the user's lists that were there before; absent when nobody knows. */
  known?: readonly Numeric[];
};

export const useCreateWatchlistMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ known, ...fields }: NewList) =>
      createList({ fields, create: () => apiCreateWatchlist(fields), known }),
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
    retry: retryOnce,
    onSuccess: async () => {
      // not the list itself, which is gone
      await invalidateWatchlistQueries(queryClient);
      await refetchOwnCollections(queryClient);
    },
  });
};

/** A list has its id under another name than a row of a collection. */
type LikedList = Partial<WatchListModel & WatchListsItemModel>;

export const changeWatchlistLike = createRecordChange<string, boolean>({
  name: 'watchlist like',
  show: (list: LikedList, watchlistId, isLiked) => {
    const { watchlist_id: id = list.id, items_count: coins, user_liked: wasLiked, like_count: count = 0 } = list;
    if (coins === undefined || wasLiked !== !isLiked || String(id) !== watchlistId) return list;
    return { ...list, user_liked: isLiked, like_count: changeCount(count, isLiked) };
  },
  send: (watchlistId, liked) => apiLikeWatchlist({ watchlistId, liked }),
  ask: async (watchlistId) => {
    const { data: list } = await apiGetWatchlistDetail({ watchlistId, isPublic: true });
    if (!list) throw new Error('Invalid watchlist response');
    return list.user_liked;
  },
});

export const useCloneWatchlistMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ known, ...fields }: { name: string; publicListId: Numeric; known?: readonly Numeric[] }) =>
      createList({ fields, create: () => apiCloneWatchlist(fields), known }),
    onSuccess: (item) => invalidateWatchlistQueries(queryClient, item?.id),
  });
};

export const useUpdateWatchlistOrderMutation = () => {
  const { language } = useTranlator();
  const handleError = useErrorHandler();
  return useMutation({
    mutationFn: sendOrder,
    onError: (failure) => handleError(failure, { subject: describeWatchlist(undefined, language) }),
  });
};
