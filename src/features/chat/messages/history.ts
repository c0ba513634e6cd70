import { replaceEqualDeep } from '@tanstack/react-query';

import { dedupeById } from '@/data/cache/paging';
import type { Numeric } from '@/data/coins/numeric';

import type { ChatMessage } from './models';

export type ChatHistory = {
  /** The newest first. */
  messages: ChatMessage[];
  hasOlder: boolean;
};

export const isSameId = (one: Numeric | undefined, other: Numeric | undefined) => String(one) === String(other);

const getSecond = ({ createdAt = NaN }: ChatMessage) => Math.floor(createdAt / 1000);

/** The newest first. Within a second, and where a time cannot be read, the ids tell. */
const sortPage = (page: ChatMessage[]) =>
  dedupeById(page).sort((one, other) => getSecond(other) - getSecond(one) || Number(other.id) - Number(one.id) || 0);

/** From the newest page. Messages that were held before and have not changed stay the same objects. */
export const beginHistory = (page: ChatMessage[], held: ChatMessage[] = []): ChatHistory => {
  const known = new Map(held.map((message) => [String(message.id), message]));
  const messages = page.map((message) => replaceEqualDeep(known.get(String(message.id)), message));
  return { messages: sortPage(messages), hasOlder: page.length > 0 };
};

/**
 * With the page before `oldest` below it: what this phone has written keeps its place, whatever the phone's clock says. A
 * page that comes late, after the history has begun anew, does not belong to it any more. Only one without anything new
 * says that this is all.
 */
export const continueHistory = (history: ChatHistory, oldest: ChatMessage, page: ChatMessage[]): ChatHistory => {
  if (!isSameId(history.messages.at(-1)?.id, oldest.id)) return history;
  const messages = dedupeById([...history.messages, ...sortPage(page)]);
  const hasOlder = messages.length > history.messages.length;
  return { messages: hasOlder ? messages : history.messages, hasOlder };
};

/** With one message changed, and all others as they are. */
export const changeMessage = (
  history: ChatHistory,
  id: Numeric,
  change: (message: ChatMessage) => ChatMessage,
): ChatHistory => {
  const place = history.messages.findIndex((message) => isSameId(message.id, id));
  const message = history.messages[place];
  return message ? { ...history, messages: history.messages.with(place, change(message)) } : history;
};

/** Without the last reply of somebody; a thread in which nobody else has written is empty. */
const withoutReplier = (message: ChatMessage, userId: number): ChatMessage => {
  const { thread } = message;
  if (thread?.lastReply?.author?.id !== userId) return message;
  const participants = thread.participants.filter(({ id }) => id !== userId);
  const isEmpty = thread.participants.length > 0 && participants.length === 0;
  const replyCount = isEmpty ? 0 : thread.replyCount;
  return { ...message, thread: { ...thread, participants, replyCount, lastReply: undefined } };
};

/** Without what somebody has written, also where it stands under another message. */
export const withoutAuthor = (history: ChatHistory, userId: number): ChatHistory => ({
  ...history,
  messages: history.messages
    .filter(({ author }) => author?.id !== userId)
    .map((message) => withoutReplier(message, userId)),
});
