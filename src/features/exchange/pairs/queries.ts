import { figures, keepFor, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeById, getIds } from '@/data/cache/paging';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { withQueryFields } from '@/data/cache/withQueryFields';

import { apiGetExchangePairs, type ExchangePairsKey } from './api';

export const useExchangePairsQuery = (key: ExchangePairsKey) => {
  const query = usePagedQuery(
    pagedQueryOptions({
      queryKey: QUERY_KEYS.market.exchangePairs(key),
      queryFn: ({ pageParam, signal }) => apiGetExchangePairs({ ...key, page: pageParam, signal }),
      getKeys: getIds,
      enabled: Boolean(key.exchangeSlug),
      ...keepFor(STALE.MINUTES.FIVE),
      ...figures,
    }),
  );
  // an exchange without a slug has no pairs to wait for
  return withQueryFields(query, { pairs: dedupeById(query.data?.pages.flat() ?? []), isPending: query.isLoading });
};
