import type { QueryKey } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { keepGuestList } from '@/data/cache/keepGuestList';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeById, getIds } from '@/data/cache/paging';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { useIsSignedIn } from '@/data/session/owner';

import type { HubPage } from '../rows/models';
import { apiGetFlatTopics, apiGetTopics, type TopicKind } from './api';

type Options = {
  queryKey: QueryKey;
  getPage: (options: { page: number; signal: AbortSignal }) => Promise<HubPage>;
  enabled: boolean;
};

const useTopics = ({ queryKey, getPage, enabled }: Options) => {
  const query = usePagedQuery(
    pagedQueryOptions({
      queryKey: [...queryKey, useIsSignedIn()],
      placeholderData: keepGuestList([...queryKey, false]),
      queryFn: ({ pageParam, signal }) => getPage({ page: pageParam, signal }),
      getKeys: ({ rows }) => getIds(rows),
      growsOnTop: true,
      enabled,
      ...keepFor(STALE.MINUTES.FIFTEEN),
    }),
  );
  return withQueryFields(query, { topics: dedupeById((query.data?.pages ?? []).flatMap(({ rows }) => rows)) });
};

/** The discussions, questions and tutorials about a coin; without its tag there are none. */
export const useCoinTopicsQuery = (tag: string) => {
  const q = tag && `category:4,8,10 tags:${tag} order:latest_topic`;
  return useTopics({
    queryKey: QUERY_KEYS.public.flatTopics({ q }),
    getPage: (page) => apiGetFlatTopics({ q, ...page }),
    enabled: Boolean(q),
  });
};

/** The topics of one kind, on request only those about a coin. */
export const useTopicsCollectionQuery = ({ type, tag }: { type?: TopicKind; tag: string }) =>
  useTopics({
    queryKey: QUERY_KEYS.public.topics({ type: type ?? '', tag }),
    getPage: (page) => (type ? apiGetTopics({ type, tag, ...page }) : Promise.resolve({ rows: [] })),
    enabled: Boolean(type),
  });

export type TopicsQuery = ReturnType<typeof useTopics>;
