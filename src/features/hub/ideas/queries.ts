import { keepFor, STALE } from '@/data/cache/freshness';
import { keepGuestList } from '@/data/cache/keepGuestList';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeById, dropRepeatedPages, getNextPageParamFromMeta } from '@/data/cache/paging';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { renewPages } from '@/data/cache/renewPages';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { withQueryFields } from '@/data/cache/withQueryFields';

import { apiGetIdeaTopics, type IdeasKey } from './api';
import { type IdeasPage, isIdeaAd } from './models';

const getIdeaKeys = ({ rows }: IdeasPage) => rows.map((row) => (isIdeaAd(row) ? undefined : row.id));

export const useIdeaTopicsQuery = ({ enabled, ...key }: IdeasKey & { enabled: boolean }) => {
  const queryKey = QUERY_KEYS.public.ideaTopics(key);
  const query = usePagedQuery(
    pagedQueryOptions({
      queryKey,
      queryFn: ({ pageParam, signal }) => apiGetIdeaTopics(key, pageParam, signal),
      getKeys: getIdeaKeys,
      getNextPage: (last, pages) =>
        getNextPageParamFromMeta({
          meta: last.meta,
          pageCount: pages.length,
          itemCount: pages.reduce((count, { rows }) => count + rows.length, 0),
          pageLength: last.rows.length,
        }),
      growsOnTop: true,
      placeholderData: keepGuestList(QUERY_KEYS.public.ideaTopics({ ...key, isLoggedIn: false })),
      retry: 1,
      enabled,
      ...keepFor(STALE.MINUTES.FIFTEEN),
    }),
  );
  const pages = query.data?.pages ?? [];
  return withQueryFields(query, {
    ideas: dedupeById(dropRepeatedPages(pages, getIdeaKeys).flatMap(({ rows }) => rows)),
    pinned: pages[0]?.pinned ?? [],
    refresh: () => renewPages(queryKey),
  });
};
