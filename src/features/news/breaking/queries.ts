import { keepFor, STALE } from '@/data/cache/freshness';
import { useInitialRecord } from '@/data/cache/initialRecord';
import { keepGuestList } from '@/data/cache/keepGuestList';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { renewPages } from '@/data/cache/renewPages';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { useIsSignedIn } from '@/data/session/owner';

import type { Id } from '../models';
import { getEntryKeys, getNextFeedPage, getNextNewsPage, joinPages } from '../paging';
import { apiGetBreaknewsDetail, apiGetBreaknewsPage, type NewsSubject } from './api';
import type { News } from './models';

const KEPT = STALE.MINUTES.FIFTEEN;

/** Asked again when a page that shows it opens, or the network is back, and it is no longer fresh. */
const renewed = { staleTime: KEPT, gcTime: KEPT, refetchOnWindowFocus: false, retry: 1 };

/** All news, with the pinned ones. Its tab renews it. */
export const useHomeBreaknewsQuery = (sort?: string) => {
  const key = { sort, isLoggedIn: useIsSignedIn() };
  const queryKey = QUERY_KEYS.public.breaknews({ page: 1, ...key });
  const query = usePagedQuery(
    pagedQueryOptions({
      queryKey,
      queryFn: ({ pageParam, signal }) => apiGetBreaknewsPage(key, pageParam, signal),
      getKeys: getEntryKeys,
      getNextPage: getNextFeedPage,
      growsOnTop: true,
      placeholderData: keepGuestList(QUERY_KEYS.public.breaknews({ page: 1, ...key, isLoggedIn: false })),
      retry: 1,
      ...keepFor(KEPT),
    }),
  );

  return withQueryFields(query, { ...joinPages(query.data?.pages), refresh: () => renewPages(queryKey) });
};

/** The news about a coin or an exchange. */
export const useBreaknewsQuery = (subject: NewsSubject) => {
  const key = { ...subject, isLoggedIn: useIsSignedIn() };
  const query = usePagedQuery(
    pagedQueryOptions({
      queryKey: QUERY_KEYS.public.breaknewsPages(key),
      queryFn: ({ pageParam, signal }) => apiGetBreaknewsPage(key, pageParam, signal),
      getKeys: getEntryKeys,
      getNextPage: getNextNewsPage,
      growsOnTop: true,
      placeholderData: keepGuestList(QUERY_KEYS.public.breaknewsPages({ ...key, isLoggedIn: false })),
      retry: 1,
      ...keepFor(KEPT),
    }),
  );
  return withQueryFields(query, joinPages(query.data?.pages));
};

const PREVIEWED = 5;

/** The first news of a coin, without advertisements. */
export const useBreaknewsPreviewQuery = ({ coinId, enabled }: { coinId: number; enabled: boolean }) => {
  const key = { coin: coinId, isLoggedIn: useIsSignedIn() };
  return useQuery({
    queryKey: [...QUERY_KEYS.public.breaknews({ page: 1, ...key }), 'preview', PREVIEWED],
    queryFn: async ({ signal }) => {
      const { rows } = await apiGetBreaknewsPage(key, 1, signal);
      return rows.filter((row): row is News => !row.ad).slice(0, PREVIEWED);
    },
    enabled: enabled && coinId !== 0,
    ...renewed,
  });
};

type DetailOptions = {
  idOrSlug?: Id;
  /** Shown until the news has come, and also when it does not come. */
  handed?: News;
  enabled: boolean;
};

export const useBreaknewsDetailQuery = ({ idOrSlug = '', handed, enabled }: DetailOptions) => {
  const isLoggedIn = useIsSignedIn();
  return useQuery({
    queryKey: QUERY_KEYS.public.breaknewsDetail(idOrSlug, isLoggedIn),
    queryFn: ({ signal }) => apiGetBreaknewsDetail(idOrSlug, isLoggedIn, signal),
    enabled: enabled && Boolean(idOrSlug),
    initialData: useInitialRecord(handed),
    initialDataUpdatedAt: 0,
    placeholderData: keepGuestList(QUERY_KEYS.public.breaknewsDetail(idOrSlug, false)),
    ...renewed,
  });
};
