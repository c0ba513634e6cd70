import { figures, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeById, getIds } from '@/data/cache/paging';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readCachedJson, readSnapshotTime, writeCachedJson } from '@/data/cache/snapshots';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { readRecord } from '@/data/requests/readers';
import { apiGetMarketCoins } from '@/features/coins';

import { isOffered, readChooseAssets } from './models';

const getSnapshotKey = (type: string) => `cached_choose_assets:${type}`;

const readSnapshot = (type: string) => {
  const { at, items } = readRecord(readCachedJson(getSnapshotKey(type)));
  return Array.isArray(items) ? { at: readSnapshotTime(at), items: readChooseAssets(items) } : undefined;
};

const fetchPage = async (type: string, search: string, page: number, signal: AbortSignal) => {
  const items = readChooseAssets(await apiGetMarketCoins({ page, type, search, signal }));
  if (page === 1 && !search) writeCachedJson(getSnapshotKey(type), { at: Date.now(), items });
  return items;
};

export const getChooseCoinsInfiniteQueryOptions = ({ type, search }: { type: string; search: string }) => {
  const text = search.trim();
  return pagedQueryOptions({
    queryKey: QUERY_KEYS.market.chooserCoins({ type, search: text }),
    queryFn: ({ pageParam, signal }) => fetchPage(type, text, pageParam, signal),
    getKeys: getIds,
    initialData: () => {
      const snapshot = text ? undefined : readSnapshot(type);
      return snapshot && { pages: [snapshot.items], pageParams: [1] };
    },
    initialDataUpdatedAt: () => (text ? undefined : readSnapshot(type)?.at),
    staleTime: STALE.MINUTES.FIVE,
    gcTime: STALE.HOURS.ONE,
    refetchOnReconnect: false,
    ...figures,
  });
};

/** The assets of one of the server's types, or those among them that the search finds. */
export const useChooseCoinsQuery = ({
  type,
  search,
  enabled = true,
}: {
  type: string;
  search: string;
  enabled?: boolean;
}) => {
  const query = usePagedQuery({ ...getChooseCoinsInfiniteQueryOptions({ type, search }), enabled });
  return withQueryFields(query, { assets: dedupeById(query.data?.pages.flat().filter(isOffered) ?? []) });
};
