import { createRecordChange } from '@/data/changes/recordChange';

import { apiGetReaction, apiReact } from './api';
import { type Reaction, type VotedId, type VotedRecord, withReaction } from './reactions';

const isSame = (record: Partial<VotedId>, { kind, entityId }: VotedId) =>
  record.kind === kind && String(record.entityId) === String(entityId);

/** Null: none, or none any more. */
export const changeReaction = createRecordChange<VotedId, Reaction | null>({
  name: 'reaction',
  show: (record: Partial<VotedRecord>, id, reaction) => {
    const { likes = 0, dislikes = 0, reaction: former } = record;
    if (!isSame(record, id) || former === (reaction ?? undefined)) return record;
    return { ...record, ...withReaction({ likes, dislikes, reaction: former }, reaction ?? undefined) };
  },
  send: apiReact,
  toggles: ({ kind }) => kind === 'article',
  ask: apiGetReaction,
});
