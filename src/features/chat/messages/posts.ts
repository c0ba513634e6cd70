import type { Numeric } from '@/data/coins/numeric';

import { type ChatHistory, isSameId } from './history';
import type { ChatAuthor, ChatMessage } from './models';

/** What somebody has just written. */
type ChatPost = { id: Numeric; text: string; author: ChatAuthor; createdAt: number };

const reserved: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const toHtml = (text: string) => `<p>${text.replace(/[&<>"]/g, (sign) => reserved[sign] ?? sign)}</p>`;

type Subject = Pick<ChatMessage, 'channelId' | 'coinId'>;

/** On top of what is held, if anything is. A list that has been asked for meanwhile may hold it already. */
export const addPost = (history: ChatHistory | undefined, post: ChatPost, subject: Subject): ChatHistory => {
  if (history?.messages.some(({ id }) => isSameId(id, post.id))) return history;
  const message: ChatMessage = { ...post, ...subject, html: toHtml(post.text), reactions: [] };
  return { hasOlder: true, ...history, messages: [message, ...(history?.messages ?? [])] };
};

/** The message with a reply under it, which its thread now shows as the latest, unless it knows of it already. */
export const addReply = (message: ChatMessage, reply: ChatPost, threadId: Numeric): ChatMessage => {
  const { thread, author } = message;
  if (Number(thread?.lastReply?.id) >= Number(reply.id)) return message;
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
