import type { InfiniteData } from '@tanstack/react-query';
import { useEffect } from 'react';

import { checkJwtIsExist } from '@/core/utils/account';
import { figures, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeById, getIds } from '@/data/cache/paging';
import { useInfiniteQuery, useQuery } from '@/data/cache/queries';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readCachedJson, writeUserJson } from '@/data/cache/snapshots';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { readList, readRecord } from '@/data/requests/readers';
import { useIsSignedIn } from '@/data/session/owner';

import { apiGetAlarmLiveCoin, apiGetAlarms, type WatchedAsset } from './api';
import { type PriceAlarm, readAlarm } from './models';

const SNAPSHOT_KEY = 'cached_user_alarms';
const LIVE_COIN_INTERVAL = 10_000;

type AlarmPages = InfiniteData<PriceAlarm[], number>;

const readSnapshot = (): AlarmPages | undefined => {
  const stored = checkJwtIsExist() ? readCachedJson(SNAPSHOT_KEY) : undefined;
  if (stored === undefined) return undefined;
  const pages = readList(readRecord(stored).pages, (page) => readList(page, readAlarm));
  return pages.length ? { pages, pageParams: pages.map((_page, index) => index + 1) } : undefined;
};

export const getAlarmsInfiniteQueryOptions = () =>
  pagedQueryOptions({
    queryKey: QUERY_KEYS.user.alarms,
    queryFn: ({ pageParam, signal }) => apiGetAlarms(pageParam, signal),
    getKeys: getIds,
    initialData: readSnapshot,
    // one may ring at any time, and is then over
    staleTime: 0,
    gcTime: STALE.MINUTES.FIFTEEN,
    meta: figures.meta,
  });

/** The user's alarms. They are asked for again each time `isShown` turns true or the app comes back to them. */
export const useAlarmListQuery = (isShown: boolean) => {
  const isSignedIn = useIsSignedIn();
  const query = useInfiniteQuery({ ...getAlarmsInfiniteQueryOptions(), enabled: isSignedIn && isShown });
  const { data } = query;
  useEffect(() => {
    if (data && isSignedIn) writeUserJson(SNAPSHOT_KEY, data);
  }, [data, isSignedIn]);
  return withQueryFields(query, { alarms: isSignedIn ? dedupeById(data?.pages.flat() ?? []) : [], isSignedIn });
};

/** Changes the list that is there, on screen or stored; without one there is nothing to change. */
export const patchAlarms = async (change: (pages: PriceAlarm[][]) => PriceAlarm[][]) => {
  const { queryKey } = getAlarmsInfiniteQueryOptions();
  // what is on its way does not know of it
  await queryClient.cancelQueries({ queryKey });
  const former = queryClient.getQueryData(queryKey) ?? readSnapshot();
  if (!former) return;
  const next = { ...former, pages: change(former.pages) };
  queryClient.setQueryData(queryKey, next);
  writeUserJson(SNAPSHOT_KEY, next);
  void queryClient.refetchQueries({ queryKey, type: 'active' });
};

/** The asset of the editor with its newest figures, while the editor is in front. The next editor asks anew. */
export const useAlarmLiveCoinQuery = ({ assetId, alarmId }: WatchedAsset, enabled: boolean) =>
  useQuery({
    queryKey: QUERY_KEYS.user.alarmLiveCoin({ mode: alarmId ? 'edit' : 'add', assetId, alarmId }),
    queryFn: () => apiGetAlarmLiveCoin({ assetId, alarmId }),
    enabled: enabled && Boolean(alarmId ?? assetId),
    staleTime: 0,
    gcTime: 0,
    refetchInterval: LIVE_COIN_INTERVAL,
  });
