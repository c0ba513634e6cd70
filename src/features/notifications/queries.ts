import { keepPreviousData, useMutation, useQueryClient } from '@tanstack/react-query';

import { checkJwtIsExist } from '@/core/utils/account';
import { STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { getIds } from '@/data/cache/paging';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { renewList } from '@/data/publishing/renewList';
import { retryOnce } from '@/data/requests/errors';
import { useIsSignedIn } from '@/data/session/owner';

import {
  apiGetAssets,
  apiGetNotificationPreferences,
  apiGetNotifications,
  apiGetUnreadCount,
  apiReadNotification,
  apiRegisterFcmToken,
  apiSetNotificationPreferences,
} from './api';
import { getAlertedIds, type NotificationPage, type NotificationTab } from './models';
import { mergeNotifications, nextNotificationOffset } from './paging';
import { persistNotificationPreferences, readNotificationPreferences } from './preferencesCache';

const keys = QUERY_KEYS.user.notifications;

/** The pages of one view of the inbox. They are asked for again each time `enabled` turns true. */
export const useNotifications = (tab: NotificationTab, enabled: boolean) =>
  usePagedQuery(
    pagedQueryOptions({
      queryKey: keys.list(tab),
      queryFn: ({ pageParam, signal }) => apiGetNotifications(tab, pageParam, signal),
      firstPage: 0,
      getKeys: ({ items }) => getIds(items),
      getNextPage: nextNotificationOffset,
      growsOnTop: true,
      enabled: useIsSignedIn() && enabled,
      staleTime: 0,
    }),
  );

/** What the pages of a view hold. The names of the coins follow: nobody waits for them. */
export const useNotificationItems = (pages: NotificationPage[]) => {
  const items = mergeNotifications(pages);
  const ids = getAlertedIds(items);
  const { data: assets } = useQuery({
    queryKey: QUERY_KEYS.market.mappedCoins(ids),
    queryFn: ({ signal }) => apiGetAssets(ids, signal),
    enabled: ids.length > 0,
    placeholderData: keepPreviousData,
    staleTime: STALE.DAYS.ONE,
  });
  return items.map((item) => ({ ...item, asset: assets?.get(item.payload.asset_id ?? 0) ?? item.asset }));
};

/** The number on the bell. */
export const useUnreadNotifications = (enabled: boolean) =>
  useQuery({
    queryKey: keys.unread,
    queryFn: ({ signal }) => apiGetUnreadCount(signal),
    enabled: useIsSignedIn() && enabled,
    staleTime: STALE.MINUTES.ONE,
    refetchInterval: STALE.MINUTES.ONE,
  });

export const useNotificationPreferences = (enabled: boolean, ownerId: string) =>
  useQuery({
    queryKey: keys.preferences(ownerId),
    queryFn: async ({ signal }) => {
      const preferences = await apiGetNotificationPreferences(signal);
      persistNotificationPreferences(ownerId, preferences);
      return preferences;
    },
    initialData: () => (checkJwtIsExist() ? readNotificationPreferences(ownerId) : undefined),
    enabled: useIsSignedIn() && enabled && !!ownerId,
    staleTime: 0,
    refetchOnMount: 'always',
  });

export const useSetNotificationPreferences = (ownerId: string) => {
  const queryClient = useQueryClient();
  const queryKey = keys.preferences(ownerId);
  return useMutation({
    mutationFn: apiSetNotificationPreferences,
    retry: retryOnce,
    onSuccess: (preferences) => {
      persistNotificationPreferences(ownerId, preferences);
      queryClient.setQueryData(queryKey, preferences);
    },
    onSettled: () => void queryClient.invalidateQueries({ queryKey }),
  });
};

/** Takes the id of a notification, or nothing to mark them all. */
export const useReadNotification = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (id?: string | number) => apiReadNotification(id),
    retry: retryOnce,
    onSuccess: () => void queryClient.invalidateQueries({ queryKey: keys.all }),
    // the server may have done it; one message tells of the failure
    onError: () => void renewList(keys.all),
  });
};

export const useRegisterFcmTokenMutation = () => useMutation({ mutationFn: apiRegisterFcmToken });
