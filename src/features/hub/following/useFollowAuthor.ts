import { type InfiniteData, type Query, type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';

import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { HubPage, HubTopic } from '../rows/models';
import { hubTexts } from '../texts';
import { apiFollowTrendUser, type Follow } from './api';

const feeds = [QUERY_KEYS.public.trendsHot, QUERY_KEYS.user.trendsFeed];
/** Lists whose cards offer to follow their author. */
const lists = [...feeds, ['user', 'public', 'topics', 'ideas']];

type Lists = InfiniteData<HubPage<Pick<HubTopic, 'author'>>>;

/** On every card of that author, and on nothing else: other follows and new pages may have come meanwhile. */
const markFollowed = (queryClient: QueryClient, username: string, isFollowed: boolean) => {
  const mark = (data: Lists | undefined) =>
    data && {
      ...data,
      pages: data.pages.map((page) => ({
        ...page,
        rows: page.rows.map((row) =>
          row.author?.username === username ? { ...row, author: { ...row.author, isFollowed } } : row,
        ),
      })),
    };
  for (const queryKey of lists) {
    for (const query of queryClient.getQueryCache().findAll({ queryKey })) {
      queryClient.setQueryData(query.queryKey, mark, { updatedAt: query.state.dataUpdatedAt });
    }
  }
};

const hasData = ({ state }: Query) => state.data !== undefined;

/** Follows an author from a card: every card of theirs shows it at once, and the former state again if it fails. */
export const useFollowAuthor = () => {
  const queryClient = useQueryClient();
  const toast = useToast();
  const handleError = useErrorHandler();
  const { mutate } = useMutation({
    mutationFn: apiFollowTrendUser,
    onMutate: async ({ username, action }: Follow) => {
      // a reply under way would bring the former state back; a list that shows nothing yet needs its reply
      await Promise.all(lists.map((queryKey) => queryClient.cancelQueries({ queryKey, predicate: hasData })));
      markFollowed(queryClient, username, action === 'follow');
    },
    onSuccess: async (_reply, { action }) => {
      await Promise.allSettled(feeds.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
      toast({ type: 'success', message: action === 'follow' ? hubTexts.followed : hubTexts.unfollowed });
    },
    onError: (failure, { username, action }) => {
      markFollowed(queryClient, username, action !== 'follow');
      handleError(failure);
    },
  });
  return mutate;
};
