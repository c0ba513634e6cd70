import type { ChatReaction } from './models';

export const hasReacted = (reactions: ChatReaction[], emoji: string) =>
  reactions.some((reaction) => reaction.emoji === emoji && reaction.reacted);

/** The reactions once the user's own is given or taken back; the same ones when it already is. */
export const setReaction = (reactions: ChatReaction[], emoji: string, isGiven: boolean): ChatReaction[] => {
  if (hasReacted(reactions, emoji) === isGiven) return reactions;
  const former = reactions.find((reaction) => reaction.emoji === emoji);
  if (!former) return [...reactions, { emoji, count: 1, reacted: true }];
  const count = former.count + (isGiven ? 1 : -1);
  return count > 0
    ? reactions.map((reaction) => (reaction === former ? { emoji, count, reacted: isGiven } : reaction))
    : reactions.filter((reaction) => reaction !== former);
};
