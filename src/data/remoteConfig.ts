import { queryOptions } from '@tanstack/react-query';

import { storage } from '@/core/storage/storage';

import { STALE } from './cache/freshness';
import { useQuery } from './cache/queries';
import { QUERY_KEYS } from './cache/queryKeys';
import { readCachedJson, readSnapshotTime, writeCachedJson } from './cache/snapshots';
import { type DynamicValues, readDynamicValues } from './dynamicValues';
import { Get } from './requests/http';
import { readRecord } from './requests/readers';

export type { DynamicValues } from './dynamicValues';

const SNAPSHOT_KEY = 'cached_filters';
const SNAPSHOT_TIME_KEY = 'cached_filters_updated_at';

const requiredFields = [
  'search_public_api_key',
  'market_keys_query',
  'market_list_screens',
  'exchange_list_screen',
] as const;

/** The configuration in a value, or in its `data`. Undefined when it is none. */
const acceptDynamicValues = (value: unknown): DynamicValues | undefined =>
  [value, readRecord(value).data]
    .map(readDynamicValues)
    .find((values) => requiredFields.some((field) => values[field]));

const cancelled = () => new Error('Dynamic values request cancelled');

export const apiGetFilters = async (signal?: AbortSignal) => {
  try {
    const { data } = await Get({ url: '/dynamic-values', isPublic: true, signal }).promise;
    return data;
  } catch (failure) {
    throw signal?.aborted ? cancelled() : failure;
  }
};

const fetchAndPersistFilters = async (signal: AbortSignal) => {
  const values = acceptDynamicValues(await apiGetFilters(signal));
  if (signal.aborted) throw cancelled();
  if (!values) throw new Error('Invalid dynamic values response');
  writeCachedJson(SNAPSHOT_KEY, values);
  storage.set(SNAPSHOT_TIME_KEY, String(Date.now()));
  return values;
};

export const getFilterQueryOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.app.filters,
    queryFn: ({ signal }) => fetchAndPersistFilters(signal),
    staleTime: STALE.DAYS.ONE,
    gcTime: STALE.DAYS.ONE,
    initialData: () => acceptDynamicValues(readCachedJson(SNAPSHOT_KEY)),
    initialDataUpdatedAt: () => readSnapshotTime(storage.get(SNAPSHOT_TIME_KEY)),
  });

/** The remote configuration, from the last start at once, refreshed once a day. */
export const useFilterQuery = () => useQuery(getFilterQueryOptions());
