import type { Numeric } from '@/data/coins/numeric';
import {
  readFlag,
  readId,
  readKey,
  readList,
  readMoment,
  readNumber,
  readRecord,
  readText,
} from '@/data/requests/readers';
import { findPictureAddress } from '@/ui/images/pictureAddress';

export type ChatAuthor = {
  /** As in the profile; absent when the server did not say. */
  id?: number;
  /** By which the public profile knows them. */
  username: string;
  name: string;
  avatar?: string;
};

export type ChatReaction = {
  /** "heart", "joy", … */
  emoji: string;
  count: number;
  /** By the signed-in user. */
  reacted: boolean;
};

/** The replies under a message, in short. */
export type ChatThread = {
  id: Numeric;
  replyCount: number;
  /** Absent when there is none that the user wants to see. */
  lastReply?: { id?: Numeric; author?: ChatAuthor; text: string; createdAt?: number };
  participants: ChatAuthor[];
};

/** A message or a reply. Never changed in place: the same object means that there is nothing new to draw. */
export type ChatMessage = {
  id: Numeric;
  text: string;
  /** The same as HTML. */
  html: string;
  /** In milliseconds; absent when unreadable. */
  createdAt?: number;
  /** 0: it can be neither answered nor reacted to. */
  channelId: number;
  author?: ChatAuthor;
  reactions: ChatReaction[];
  thread?: ChatThread;
  /** What a message in the general chat is about. */
  coinId?: number;
};

const readAuthor = (value: unknown): ChatAuthor | undefined => {
  const { id, username, name, avatar } = readRecord(value);
  const author = { id: readId(id), username: readText(username), name: readText(name) };
  if (!author.id && !author.username && !author.name) return undefined;
  return { ...author, avatar: findPictureAddress(avatar) };
};

const readReaction = (value: unknown): ChatReaction | undefined => {
  const { emoji, count, reacted } = readRecord(value);
  const reaction = { emoji: readText(emoji), count: readNumber(count) ?? 0, reacted: readFlag(reacted) };
  return reaction.emoji && reaction.count > 0 ? reaction : undefined;
};

const readThread = (value: unknown, lastText: string): ChatThread | undefined => {
  const { id, reply_count, preview } = readRecord(value);
  const key = readKey(id);
  if (key === undefined) return undefined;
  const last = readRecord(preview);
  return {
    id: key,
    replyCount: readNumber(reply_count) ?? 0,
    lastReply: {
      id: readKey(last.last_reply_id),
      author: readAuthor(last.last_reply_user),
      text: lastText,
      createdAt: readMoment(last.last_reply_created_at),
    },
    participants: readList(last.participant_users, readAuthor),
  };
};

/** Undefined without an id, by which every list knows its messages. */
const readChatMessage = (value: unknown): ChatMessage | undefined => {
  const sent = readRecord(value);
  const id = readKey(sent.id);
  if (id === undefined) return undefined;
  const content = readRecord(sent.content_info);
  return {
    id,
    text: readText(readRecord(content.main_message).message),
    html: readText(sent.cooked),
    createdAt: readMoment(sent.created_at),
    channelId: readId(sent.chat_channel_id) ?? 0,
    author: readAuthor(sent.user),
    reactions: readList(sent.reactions, readReaction),
    thread: readThread(sent.thread, readText(readRecord(content.reply_message).message)),
    coinId: readId(readRecord(content.coin_info).id),
  };
};

export const readChatMessages = (data: unknown): ChatMessage[] => {
  if (!Array.isArray(data)) throw new Error('Invalid chat history');
  return readList(data, readChatMessage);
};
