import { queryOptions, useInfiniteQuery, useMutation, useQuery } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeByKey } from '@/data/cache/paging';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { CoinEventEmitter } from '@/data/live/events';

import { apiFollowPublicUser, apiGetPublicProfile, apiGetPublicProfileActivities, type FollowAction } from './api';
import type { PublicProfileActivity } from './models';

const getKey = ({ key }: PublicProfileActivity) => key;

const getPublicProfileQueryOptions = (username: string) =>
  queryOptions({
    queryKey: QUERY_KEYS.public.publicProfile(username),
    queryFn: () => apiGetPublicProfile(username),
    enabled: Boolean(username),
    ...keepFor(STALE.MINUTES.THIRTY),
  });

export const usePublicProfileQuery = (username: string) => useQuery(getPublicProfileQueryOptions(username));

/** What the user has done in the hub, newest first. */
export const usePublicProfileActivitiesQuery = (username: string) =>
  useInfiniteQuery(
    pagedQueryOptions({
      queryKey: QUERY_KEYS.public.publicProfileActivities(username),
      queryFn: ({ pageParam, signal }) => apiGetPublicProfileActivities(username, pageParam, signal),
      getKeys: (page) => page.map(getKey),
      select: ({ pages }) => dedupeByKey(pages.flat(), getKey),
      enabled: Boolean(username),
      ...keepFor(STALE.MINUTES.THIRTY),
    }),
  );

/** Shows the follow at once, and takes only that back when it fails. */
export const useFollowPublicProfileMutation = (username: string) => {
  const { queryKey } = getPublicProfileQueryOptions(username);
  const mark = (isFollowed: boolean) =>
    queryClient.setQueryData(queryKey, (profile) => profile && { ...profile, isFollowed });
  return useMutation({
    mutationFn: (action: FollowAction) => apiFollowPublicUser(username, action),
    onMutate: async (action) => {
      await queryClient.cancelQueries({ queryKey });
      mark(action === 'follow');
    },
    onSuccess: () => {
      CoinEventEmitter.emit('reloadAllTrendList', {});
      CoinEventEmitter.emit('reloadMyTrendList', {});
    },
    onError: (_failure, action) => mark(action !== 'follow'),
  });
};
