import { useSyncExternalStore } from 'react';

import { currentSession } from '@/data/session/owner';

export type Reaction = 'like' | 'dislike';

/** What readers think of a record, the signed-in user among them. */
export type Votes = { likes: number; dislikes: number; reaction?: Reaction };

export type VotedRecord = Votes & { entityId?: string | number };

/** The votes as they are with another reaction of the user's own. */
export const withReaction = (votes: Votes, reaction?: Reaction): Votes => {
  const count = (kind: Reaction, all: number) => all - Number(votes.reaction === kind) + Number(reaction === kind);
  return { likes: count('like', votes.likes), dislikes: count('dislike', votes.dislikes), reaction };
};

type Given = { session: AbortSignal; votes: Votes };

/** Lists reuse their rows, and pages close: a vote stays here until its record comes with other votes of others. */
const given = new Map<VotedRecord['entityId'], Given>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const areOfSame = (some: Votes, others: Votes) => {
  const [a, b] = [withReaction(some), withReaction(others)];
  return a.likes === b.likes && a.dislikes === b.dislikes;
};

const findGiven = (record: VotedRecord) => {
  const found = given.get(record.entityId);
  return found?.session === currentSession() && areOfSame(found.votes, record) ? found.votes : undefined;
};

export const getVotes = (record: VotedRecord): Votes => findGiven(record) ?? record;

/** The record's votes with what the user has given since it was fetched. */
export const useVotes = (record: VotedRecord): Votes =>
  useSyncExternalStore(subscribe, () => findGiven(record)) ?? record;

const DOUBLE_TAP_MS = 500;
const running = new Set<VotedRecord['entityId']>();

/** Shows the reaction once the server has taken it. False when another one on the same record is under way. */
export const react = async (record: VotedRecord, reaction: Reaction | undefined, send: () => Promise<unknown>) => {
  const { entityId } = record;
  if (running.has(entityId)) return false;
  running.add(entityId);
  const session = currentSession();
  const doubleTap = new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP_MS));
  try {
    await send();
    given.set(entityId, { session, votes: withReaction(record, reaction) });
    listeners.forEach((listener) => listener());
    return true;
  } finally {
    void doubleTap.then(() => running.delete(entityId));
  }
};
