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

/** What names no time counts as the oldest. */
const sortByAge = (messages: ChatMessage[]) =>
  dedupeById(messages).sort((one, other) => (other.createdAt ?? 0) - (one.createdAt ?? 0));

/** From the newest page. Messages that were held before and have not changed stay the same objects. */
export const beginHistory = (page: ChatMessage[], held: ChatMessage[] = []): ChatHistory => {
  const known = new Map(held.map((message) => [String(message.id), message]));
  const messages = page.map((message) => replaceEqualDeep(known.get(String(message.id)), message));
  return { messages: sortByAge(messages), hasOlder: page.length > 0 };
};

/**
 * With the page before `oldest`. One that comes late, after the history has begun anew, does not belong to it any more.
 * Only a page without anything new says that this is all.
 */
export const continueHistory = (history: ChatHistory, oldest: ChatMessage, page: ChatMessage[]): ChatHistory => {
  if (!isSameId(history.messages.at(-1)?.id, oldest.id)) return history;
  const messages = sortByAge([...history.messages, ...page]);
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

export const withoutAuthor = (history: ChatHistory, userId: number): ChatHistory => ({
  ...history,
  messages: history.messages.filter(({ author }) => author?.id !== userId),
});
