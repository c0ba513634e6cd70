import { Get, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readRecord } from '@/data/requests/readers';

import { readReaction } from './models';
import type { Reaction, VotedId } from './reactions';

const paths = { news: '/breaknews', article: '/articles' };

const actions = {
  news: (reaction: Reaction | null) => (reaction === 'like' ? 'uptrend' : 'downtrend'),
  // gives the heart, or takes it back
  article: () => 'heart',
};

export const apiReact = ({ kind, entityId = '' }: VotedId, reaction: Reaction | null) =>
  Post({
    url: `${paths[kind]}/${pathSegment(entityId)}/reaction`,
    body: { post_action_type: actions[kind](reaction) },
  }).promise;

/** The user's own; null when there is none. */
export const apiGetReaction = async ({ kind, id }: VotedId) => {
  const { data } = await Get({ url: `${paths[kind]}/${pathSegment(id)}` }).promise;
  return readReaction(readRecord(data).user_reaction) ?? null;
};
