import { checkJwtIsExist } from '@/core/utils/account';
import type { Numeric } from '@/data/coins/numeric';
import { Delet, Get, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readRows } from '@/data/requests/readers';

import { type HubComment, readComment } from './models';

/** The thread of a topic of the hub ("ideas"), or of something else that the app shows. */
export type CommentThread = { type: string; entityOrTopicId: Numeric };

const nameThread = ({ type, entityOrTopicId }: CommentThread) =>
  type === 'ideas' ? { topic_id: entityOrTopicId } : { entity_id: entityOrTopicId };

export const apiGetComments = async (thread: CommentThread) => {
  const query = { ...nameThread(thread), page: 1 };
  return readRows((await Get({ url: '/comments', query, isPublic: !checkJwtIsExist() }).promise).data, readComment);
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
