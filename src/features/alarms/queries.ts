import { type InfiniteData, queryOptions, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { checkJwtIsExist } from '@/core/utils/account';
import { keepFor, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeById, getIds } from '@/data/cache/paging';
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
    ...keepFor(STALE.MINUTES.FIFTEEN),
  });

export const useAlarmListQuery = () => {
  const isSignedIn = useIsSignedIn();
  const query = useInfiniteQuery({ ...getAlarmsInfiniteQueryOptions(), enabled: isSignedIn });
  const { data } = query;
  useEffect(() => {
    if (data && isSignedIn) writeUserJson(SNAPSHOT_KEY, data);
  }, [data, isSignedIn]);
  return withQueryFields(query, { alarms: isSignedIn ? dedupeById(data?.pages.flat() ?? []) : [], isSignedIn });
};

/** Changes the list that is there, on screen or stored; without one there is nothing to change. */
export const patchAlarms = (change: (pages: PriceAlarm[][]) => PriceAlarm[][]) => {
  const { queryKey } = getAlarmsInfiniteQueryOptions();
  const former = queryClient.getQueryData(queryKey) ?? readSnapshot();
  if (!former) return;
  const next = { ...former, pages: change(former.pages) };
  queryClient.setQueryData(queryKey, next);
  writeUserJson(SNAPSHOT_KEY, next);
};

/** The asset of the editor with its newest figures, while the editor is in front. */
export const useAlarmLiveCoinQuery = ({ assetId, alarmId }: WatchedAsset, enabled: boolean) =>
  useQuery({
    ...queryOptions({
      queryKey: QUERY_KEYS.user.alarmLiveCoin({ mode: alarmId ? 'edit' : 'add', assetId, alarmId }),
      queryFn: () => apiGetAlarmLiveCoin({ assetId, alarmId }),
      ...keepFor(STALE.MINUTES.FIVE),
    }),
    enabled: enabled && Boolean(alarmId ?? assetId),
    refetchInterval: LIVE_COIN_INTERVAL,
  });
