export type Reaction = 'like' | 'dislike';

/** What readers think of a record, the signed-in user among them. */
export type Votes = { likes: number; dislikes: number; reaction?: Reaction };

/** By what the votes on a record are known: an article and a piece of news may have the same ids. */
export type VotedId = { kind: 'news' | 'article'; id: string | number; entityId?: string | number };

export type VotedRecord = VotedId & Votes;

/** The votes as they are with another reaction of the user's own. */
export const withReaction = (votes: Votes, reaction?: Reaction): Votes => {
  const count = (kind: Reaction, all: number) =>
    Math.max(0, all - Number(votes.reaction === kind)) + Number(reaction === kind);
  return { likes: count('like', votes.likes), dislikes: count('dislike', votes.dislikes), reaction };
};
