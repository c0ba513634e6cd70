import { checkJwtIsExist } from '@/core/utils/account';
import { Get } from '@/data/requests/http';

import { type HubPage, readHubRows } from '../rows/models';

export const topicKinds = ['discussion', 'questions', 'tutorial'] as const;
export type TopicKind = (typeof topicKinds)[number];

type Page = { page: number; signal?: AbortSignal };

const getTopics = async (url: string, query: object, signal?: AbortSignal): Promise<HubPage> => {
  const { data } = await Get({ url, query: { ...query }, isPublic: !checkJwtIsExist(), signal }).promise;
  return { rows: readHubRows(data) };
};

/** Finds topics as the forum's own search does. */
export const apiGetFlatTopics = ({ q, page, signal }: { q: string } & Page) =>
  getTopics('/topics/flat-topics', { page, q }, signal);

export const apiGetTopics = ({ type, tag, page, signal }: { type: TopicKind; tag: string } & Page) =>
  getTopics(`/topics/${type}`, { page, order: 'created', tag: tag || undefined }, signal);
