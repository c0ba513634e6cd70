import { useInfiniteQuery, useMutation } from '@tanstack/react-query';

import { getLetters } from '@/core/utils/text';
import { keepFor, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { getIds } from '@/data/cache/paging';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { changeCount } from '@/data/changes/changeCount';
import { createRecordChange } from '@/data/changes/recordChange';
import { isNewer, publishOnce } from '@/features/drafts';

import {
  apiCreateComment,
  apiGetComments,
  apiGetNewestComments,
  apiLikeComment,
  apiUnlikeComment,
  type CommentThread,
} from './api';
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

/** The new comment comes last; when the reply does not hold it, the thread is asked for. */
export const useCreateCommentMutation = () =>
  useMutation({
    mutationFn: ({ thread, content }: { thread: CommentThread; content: string }) => {
      const comments = queryClient.getQueryData(getCommentsQueryOptions(thread).queryKey)?.pages.flat();
      return publishOnce({
        subject: `comment ${thread.type} ${thread.entityOrTopicId}`,
        words: { title: '', text: content, after: comments?.at(-1)?.id },
        send: () => apiCreateComment(thread, content),
        find: async (words) => {
          const last = (await apiGetNewestComments(thread)).findLast(({ isOwn }) => isOwn);
          const isSame = last && getLetters(last.html) === getLetters(content) && isNewer(last.id, words);
          return isSame ? last : undefined;
        },
      });
    },
    onSuccess: async (created, { thread }) => {
      const { queryKey } = getCommentsQueryOptions(thread);
      const list = queryClient.getQueryData(queryKey);
      if (!list || !created) return queryClient.invalidateQueries({ queryKey });
      const pages = list.pages.map((comments) => [...comments, created]);
      return void queryClient.setQueryData(queryKey, { ...list, pages });
    },
  });

type CommentId = { thread: CommentThread; id: HubComment['id'] };

/** Gives the heart, or takes it back. */
export const changeHeart = createRecordChange<CommentId, boolean>({
  name: 'comment heart',
  show: (comment: Partial<HubComment>, { id }, isLiked) =>
    comment.id === id && comment.isLiked === !isLiked
      ? { ...comment, isLiked, likes: changeCount(comment.likes ?? 0, isLiked) }
      : comment,
  send: ({ id }, isLiked) => (isLiked ? apiLikeComment(id) : apiUnlikeComment(id)),
  ask: async ({ thread, id }) => {
    const comment = (await apiGetComments(thread)).find((each) => each.id === id);
    if (!comment) throw new Error('The thread no longer shows the comment');
    return comment.isLiked;
  },
});
