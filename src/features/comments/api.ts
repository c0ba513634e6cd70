import { checkJwtIsExist } from '@/core/utils/account';
import type { Numeric } from '@/data/coins/numeric';
import { Delet, Get, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readNumber, readRecord, readRows } from '@/data/requests/readers';

import { type HubComment, readComment } from './models';

/** The thread of a topic of the hub ("ideas"), or of something else that the app shows. */
export type CommentThread = { type: string; entityOrTopicId: Numeric };

const nameThread = ({ type, entityOrTopicId }: CommentThread) =>
  type === 'ideas' ? { topic_id: entityOrTopicId } : { entity_id: entityOrTopicId };

const getPage = async (thread: CommentThread, page: number) => {
  const query = { ...nameThread(thread), page };
  const { data, meta } = await Get({ url: '/comments', query, isPublic: !checkJwtIsExist() }).promise;
  return {
    comments: readRows(data, readComment),
    size: Array.isArray(data) ? data.length : 0,
    count: readNumber(readRecord(meta).count),
  };
};

/** The first page: the oldest comments. */
export const apiGetComments = async (thread: CommentThread) => {
  const { comments, size, count } = await getPage(thread, 1);
  return { comments, isWhole: size === count };
};

/** The newest comments first: page 1 is the end of the thread. */
export const apiGetNewestComments = async (thread: CommentThread, page: number) => {
  const first = await getPage(thread, 1);
  if (first.size === 0) return [];
  if (first.count === undefined) throw new Error('The thread does not say how long it is');
  const place = Math.ceil(first.count / first.size) + 1 - page;
  if (place < 1) return [];
  const { comments } = place === 1 ? first : await getPage(thread, place);
  if (comments.length === 0) throw new Error('The thread is shorter than it says');
  return comments.toReversed();
};

/** The comment as it stands now; undefined when the reply does not tell. */
export const apiCreateComment = async (thread: CommentThread, content: string) =>
  readComment((await Post({ url: '/comments', body: { content, ...nameThread(thread) } }).promise).data);

const reactionUrl = (id: HubComment['id']) => `/comments/${pathSegment(id)}/reaction`;

export const apiLikeComment = (id: HubComment['id']) =>
  Post({ url: reactionUrl(id), body: { post_action_type: 'heart' } }).promise;

/** The service calls the same reaction by its number here. */
export const apiUnlikeComment = (id: HubComment['id']) =>
  Delet({ url: reactionUrl(id), body: { post_action_type: '2' } }).promise;

export const apiReportComment = ({ id, reasonId }: { id: HubComment['id']; reasonId: number }) =>
  Post({ url: '/topics/report-comment', body: { id, post_action_type_id: reasonId, flag_topic: false } }).promise;
