import type { InfiniteData } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { keepGuestList } from '@/data/cache/keepGuestList';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeById, getIds } from '@/data/cache/paging';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { changeCount } from '@/data/changes/changeCount';
import { createRecordChange } from '@/data/changes/recordChange';
import type { Place } from '@/data/publishing/place';
import { publishOnce } from '@/data/publishing/publishOnce';
import { renewList } from '@/data/publishing/renewList';
import { usePublication } from '@/data/publishing/usePublication';
import { useIsSignedIn } from '@/data/session/owner';
import { getHtmlText } from '@/ui/html/decodeEntities';

import {
  apiCreateComment,
  apiGetComments,
  apiGetNewestComments,
  apiLikeComment,
  apiUnlikeComment,
  type CommentThread,
} from './api';
import type { HubComment } from './models';

/** The first page, and what its reader has written since, which the page shows below it. */
const fetchComments = async (thread: CommentThread, getShown: () => HubComment[] | undefined) => {
  const { comments, isWhole } = await apiGetComments(thread);
  if (isWhole) return comments;
  const last = Number(comments.at(-1)?.id);
  return [...comments, ...(getShown() ?? []).filter(({ id, isOwn }) => isOwn && Number(id) > last)];
};

/** One page: whoever wants to read on does so on the hub. */
export const useCommentsQuery = (thread: CommentThread) => {
  const queryKey = QUERY_KEYS.public.comments(thread);
  return usePagedQuery(
    pagedQueryOptions({
      queryKey: [...queryKey, useIsSignedIn()],
      placeholderData: keepGuestList([...queryKey, false]),
      queryFn: ({ client, queryKey: key }) =>
        fetchComments(thread, () => client.getQueryData<InfiniteData<HubComment[]>>(key)?.pages.flat()),
      getKeys: getIds,
      getNextPage: () => undefined,
      enabled: Boolean(thread.entityOrTopicId),
      ...keepFor(STALE.MINUTES.FIVE),
    }),
  );
};

export const getCommentPlace = (thread: CommentThread): Place<HubComment> => ({
  subject: `comment ${thread.type} ${thread.entityOrTopicId}`,
  kind: 'comment',
  getPage: (page) => apiGetNewestComments(thread, page),
  readOwn: ({ isOwn, html }) => (isOwn ? getHtmlText(html) : undefined),
  rewrites: true,
});

/** Below the first page, the only one that is shown; a list that has been asked for meanwhile may hold them already. */
const addComments = (thread: CommentThread, added: HubComment[]) =>
  queryClient
    .setQueriesData<InfiniteData<HubComment[]>>(
      { queryKey: QUERY_KEYS.public.comments(thread) },
      (list) => list && { ...list, pages: list.pages.map((comments) => dedupeById([...comments, ...added])) },
    )
    .some(([, list]) => list);

/** Brings also what the user has written last, which may be far behind the first page. */
const renewComments = async (thread: CommentThread) => {
  if (!(await renewList(QUERY_KEYS.public.comments(thread)))) return false;
  const newest = await apiGetNewestComments(thread, 1).catch(() => undefined);
  if (newest) addComments(thread, newest.filter(({ isOwn }) => isOwn).toReversed());
  return newest !== undefined;
};

/** The new comment comes last; when the reply does not hold it, the thread is asked for. */
export const useCreateCommentMutation = (thread: CommentThread) => {
  const place = getCommentPlace(thread);
  return usePublication({
    subject: place.subject,
    mutationFn: (content: string) =>
      publishOnce({
        place,
        words: content,
        text: content.trim(),
        send: () => apiCreateComment(thread, content),
        renewList: () => renewComments(thread),
      }),
    onSuccess: async (created) => {
      if (!created || !addComments(thread, [created]))
        await queryClient.invalidateQueries({ queryKey: QUERY_KEYS.public.comments(thread) });
    },
  });
};

type CommentId = { thread: CommentThread; id: HubComment['id'] };

/** Gives the heart, or takes it back. */
export const changeHeart = createRecordChange<CommentId, boolean>({
  name: 'comment heart',
  show: (comment: Partial<HubComment>, { id }, isLiked) =>
    comment.id === id && comment.path !== undefined && comment.isLiked === !isLiked
      ? { ...comment, isLiked, likes: changeCount(comment.likes ?? 0, isLiked) }
      : comment,
  send: ({ id }, isLiked) => (isLiked ? apiLikeComment(id) : apiUnlikeComment(id)),
  ask: async ({ thread, id }) => {
    const comment = (await apiGetComments(thread)).comments.find((each) => each.id === id);
    if (!comment) throw new Error('The thread no longer shows the comment');
    return comment.isLiked;
  },
});
