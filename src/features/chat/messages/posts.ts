import type { Numeric } from '@/data/coins/numeric';

import type { ChatHistory } from './history';
import type { ChatAuthor, ChatMessage } from './models';

/** What somebody has just written. */
type ChatPost = { id: Numeric; text: string; author: ChatAuthor; createdAt: number };

const reserved: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const toHtml = (text: string) => `<p>${text.replace(/[&<>"]/g, (sign) => reserved[sign] ?? sign)}</p>`;

/** On top of what is held, if anything is. */
export const addPost = (history: ChatHistory | undefined, post: ChatPost, channelId: number): ChatHistory => {
  const message: ChatMessage = { ...post, html: toHtml(post.text), channelId, reactions: [] };
  return { hasOlder: true, ...history, messages: [message, ...(history?.messages ?? [])] };
};

/** The message with a reply under it, which its thread now shows as the latest. */
export const addReply = (message: ChatMessage, reply: ChatPost, threadId: Numeric): ChatMessage => {
  const { thread, author } = message;
  const takingPart = thread?.participants.length ? thread.participants : [author].filter((user) => user !== undefined);
  const isNew = !takingPart.some(({ username }) => username === reply.author.username);
  return {
    ...message,
    thread: {
      id: thread?.id ?? threadId,
      replyCount: (thread?.replyCount ?? 0) + 1,
      lastReply: reply,
      participants: isNew ? [...takingPart, reply.author] : takingPart,
    },
  };
};
