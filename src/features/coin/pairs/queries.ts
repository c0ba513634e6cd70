import { figures, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { getIds } from '@/data/cache/paging';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { withQueryFields } from '@/data/cache/withQueryFields';
import type { CoinTag } from '@/data/coins/coin';
import { isStableCoin } from '@/features/coins';

import { apiGetCoinPairsPage, type CoinPairsKey } from './api';
import { getCoinPairsNextPage, mergeCoinPairPages } from './paging';
import { persistCoinPairsFirstPage, readCoinPairsSnapshot } from './snapshot';

const COIN_PAIRS_STABLECOIN_QUOTE = 'ir-toman';

/** Of a stablecoin only the markets in Toman tell something. */
export const getCoinPairsQuote = (tags: CoinTag[]) => (isStableCoin(tags) ? COIN_PAIRS_STABLECOIN_QUOTE : undefined);

export const getCoinPairsInfiniteQueryOptions = (key: CoinPairsKey) => {
  const readSnapshot = () => (key.base ? readCoinPairsSnapshot(key) : undefined);
  return pagedQueryOptions({
    queryKey: QUERY_KEYS.market.coinPairs(key),
    queryFn: async ({ pageParam, signal }) => {
      const page = await apiGetCoinPairsPage({ ...key, page: pageParam, signal });
      if (pageParam === 1) persistCoinPairsFirstPage(key, page);
      return page;
    },
    getKeys: ({ items }) => getIds(items),
    getNextPage: getCoinPairsNextPage,
    initialData: () => {
      const snapshot = readSnapshot();
      return snapshot && { pages: [{ items: snapshot.items, count: snapshot.count }], pageParams: [1] };
    },
    initialDataUpdatedAt: () => readSnapshot()?.updatedAt,
    staleTime: STALE.MINUTES.ONE,
    gcTime: STALE.MINUTES.TEN,
    refetchOnReconnect: false,
    ...figures,
  });
};

export const useCoinPairsQuery = ({ enabled = true, ...key }: CoinPairsKey & { enabled?: boolean }) => {
  const query = usePagedQuery({ ...getCoinPairsInfiniteQueryOptions(key), enabled: enabled && Boolean(key.base) });
  return withQueryFields(query, { pairs: mergeCoinPairPages(query.data?.pages ?? []) });
};
