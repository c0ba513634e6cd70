import { useInfiniteQuery, useMutation } from '@tanstack/react-query';

import { getLetters } from '@/core/utils/text';
import { keepFor, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { getIds } from '@/data/cache/paging';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { publishOnce } from '@/features/drafts';

import { apiCreateComment, apiGetComments, apiLikeComment, apiUnlikeComment, type CommentThread } from './api';
import type { HubComment } from './models';

/** One page: whoever wants to read on does so on the hub. */
const getCommentsQueryOptions = (thread: CommentThread) =>
  pagedQueryOptions({
    queryKey: QUERY_KEYS.public.comments(thread),
    queryFn: () => apiGetComments(thread),
    getKeys: getIds,
    getNextPage: () => undefined,
    enabled: Boolean(thread.entityOrTopicId),
    ...keepFor(STALE.MINUTES.FIVE),
  });

export const useCommentsQuery = (thread: CommentThread) => useInfiniteQuery(getCommentsQueryOptions(thread));

const changeComments = (thread: CommentThread, change: (comments: HubComment[]) => HubComment[]) =>
  queryClient.setQueryData(
    getCommentsQueryOptions(thread).queryKey,
    (list) => list && { ...list, pages: list.pages.map(change) },
  );

/** The new comment comes last; when the reply does not hold it, the thread is asked for. */
export const useCreateCommentMutation = (thread: CommentThread) =>
  useMutation({
    mutationFn: (content: string) =>
      publishOnce({
        subject: `comment ${thread.type} ${thread.entityOrTopicId}`,
        words: { title: '', text: content },
        send: () => apiCreateComment(thread, content),
        find: async () => {
          const last = (await apiGetComments(thread)).findLast(({ isOwn }) => isOwn);
          return last && getLetters(last.html) === getLetters(content) ? last : undefined;
        },
      }),
    onSuccess: async (created) => {
      const { queryKey } = getCommentsQueryOptions(thread);
      if (created && queryClient.getQueryData(queryKey)) changeComments(thread, (comments) => [...comments, created]);
      else await queryClient.invalidateQueries({ queryKey });
    },
  });

/** Gives the heart, or takes it back; it shows when the server has taken it. */
export const useLikeCommentMutation = (thread: CommentThread) =>
  useMutation({
    mutationFn: ({ id, isLiked }: HubComment) => (isLiked ? apiUnlikeComment(id) : apiLikeComment(id)),
    onSuccess: (_reply, { id, isLiked }) =>
      changeComments(thread, (comments) =>
        comments.map((comment) =>
          comment.id === id
            ? { ...comment, isLiked: !isLiked, likes: Math.max(0, comment.likes + (isLiked ? -1 : 1)) }
            : comment,
        ),
      ),
  });
