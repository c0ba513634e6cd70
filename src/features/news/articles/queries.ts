import { keepFor, STALE } from '@/data/cache/freshness';
import { keepGuestList } from '@/data/cache/keepGuestList';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { renewPages } from '@/data/cache/renewPages';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { useIsSignedIn } from '@/data/session/owner';

import type { Id } from '../models';
import { getEntryKeys, getNextFeedPage, joinPages } from '../paging';
import { apiGetArticleDetail, apiGetArticles } from './api';

const kept = keepFor(STALE.MINUTES.FIFTEEN);

export const useArticlesQuery = () => {
  const isLoggedIn = useIsSignedIn();
  const key = { page: 1, sort: 'newest' };
  const queryKey = QUERY_KEYS.public.articles({ ...key, isLoggedIn });
  const query = usePagedQuery(
    pagedQueryOptions({
      queryKey,
      queryFn: ({ pageParam, signal }) => apiGetArticles(pageParam, isLoggedIn, signal),
      getKeys: getEntryKeys,
      getNextPage: getNextFeedPage,
      growsOnTop: true,
      placeholderData: keepGuestList(QUERY_KEYS.public.articles({ ...key, isLoggedIn: false })),
      retry: 1,
      ...kept,
    }),
  );

  return withQueryFields(query, { ...joinPages(query.data?.pages), refresh: () => renewPages(queryKey) });
};

export const useArticleDetailQuery = (articleId: Id) => {
  const isLoggedIn = useIsSignedIn();
  return useQuery({
    queryKey: QUERY_KEYS.public.articleDetail(articleId, isLoggedIn),
    queryFn: ({ signal }) => apiGetArticleDetail(articleId, isLoggedIn, signal),
    placeholderData: keepGuestList(QUERY_KEYS.public.articleDetail(articleId, false)),
    enabled: Boolean(articleId),
    ...kept,
  });
};
