import { useSendVote } from '@/ui/controls/useSendVote';

import { changeReaction } from './changeReaction';
import type { Reaction, VotedRecord } from './reactions';

/** Gives the function that gives the user's reaction to a record, or with null takes it back. */
export const useReaction = ({ kind, id, entityId, reaction: former }: VotedRecord) => {
  const vote = useSendVote();
  return (reaction: Reaction | null) => {
    if (entityId === undefined) return;
    void vote(() => changeReaction({ id: { kind, id, entityId }, former: former ?? null, value: reaction }));
  };
};
