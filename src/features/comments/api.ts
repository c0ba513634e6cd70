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
  return { comments: readRows(data, readComment), count: readNumber(readRecord(meta).count) ?? 0 };
};

/** The first page: the oldest comments. */
export const apiGetComments = async (thread: CommentThread) => (await getPage(thread, 1)).comments;

/** The last page, with what has just been written. */
export const apiGetNewestComments = async (thread: CommentThread) => {
  const { comments, count } = await getPage(thread, 1);
  const hasMore = comments.length > 0 && count > comments.length;
  return hasMore ? (await getPage(thread, Math.ceil(count / comments.length))).comments : comments;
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
