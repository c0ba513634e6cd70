import { Get } from '@/data/requests/http';

import { readIdeasPage } from './models';

export type IdeasKey = {
  /** Of a coin; an empty one asks for all analyses. */
  tag: string;
  isLoggedIn: boolean;
};

export const apiGetIdeaTopics = async ({ tag, isLoggedIn }: IdeasKey, page: number, signal?: AbortSignal) => {
  const query = { page, order: 'created', tag: tag || undefined, pinned: page === 1 || undefined };
  return readIdeasPage(await Get({ url: '/topics/ideas', query, isPublic: !isLoggedIn, signal }).promise);
};
