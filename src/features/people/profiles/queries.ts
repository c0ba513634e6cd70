import { queryOptions } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeByKey } from '@/data/cache/paging';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';

import { apiGetPublicProfile, apiGetPublicProfileActivities } from './api';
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
  usePagedQuery(
    pagedQueryOptions({
      queryKey: QUERY_KEYS.public.publicProfileActivities(username),
      queryFn: ({ pageParam, signal }) => apiGetPublicProfileActivities(username, pageParam, signal),
      getKeys: (page) => page.map(getKey),
      select: ({ pages }) => dedupeByKey(pages.flat(), getKey),
      enabled: Boolean(username),
      ...keepFor(STALE.MINUTES.THIRTY),
    }),
  );
