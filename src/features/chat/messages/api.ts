import { checkJwtIsExist } from '@/core/utils/account';
import type { Numeric } from '@/data/coins/numeric';
import { chatBaseUrl } from '@/data/requests/addresses';
import { Get, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readKey, readRecord } from '@/data/requests/readers';

import { readChatMessages } from './models';

const PAGE_SIZE = 50;

/** Where messages are held: in a channel, or in the thread of one of its messages. */
export type ChatPlace = { channelId: number; thread?: { messageId: Numeric; id: Numeric } };

const inChannel = (channelId: number) => `/channels/${pathSegment(channelId)}`;

/** The newest messages, or those before one of them. */
export const apiGetChatMessages = async (
  { channelId, thread }: ChatPlace,
  { before, signal }: { before?: Numeric; signal?: AbortSignal },
) => {
  const path = thread ? `threads/${pathSegment(thread.id)}` : 'messages';
  const { data } = await Get({
    url: `${inChannel(channelId)}/${path}`,
    query: {
      page_size: thread ? undefined : PAGE_SIZE,
      target_message_id: before,
      direction: before === undefined ? undefined : 'past',
    },
    customBaseUrl: chatBaseUrl,
    isPublic: !checkJwtIsExist(),
    signal,
  }).promise;
  const messages = readChatMessages(data);
  // a thread may bring the message under which it stands
  return thread ? messages.filter(({ id }) => String(id) !== String(thread.messageId)) : messages;
};

type NewMessage = {
  message: string;
  /** For a reply. */
  in_reply_to_id?: Numeric;
  /** What it is about, in the general chat. */
  coin_slug?: string;
  exchange_slug?: string;
};

/** Gives the id of the new message. */
export const apiCreateChatMessage = async (channelId: number, body: NewMessage) => {
  const url = `${inChannel(channelId)}/messages`;
  const { data } = await Post({ url, body, customBaseUrl: chatBaseUrl }).promise;
  return readKey(readRecord(data).message_id);
};

/** Gives the id of the new thread. */
export const apiCreateChatThread = async (channelId: number, messageId: Numeric) => {
  const url = `${inChannel(channelId)}/threads`;
  const body = { original_message_id: messageId };
  const { data } = await Post({ url, body, customBaseUrl: chatBaseUrl }).promise;
  const id = readKey(readRecord(data).id);
  if (id === undefined) throw new Error('Invalid chat thread');
  return id;
};

type Reaction = { channelId: number; messageId: Numeric; emoji: string; isGiven: boolean };

export const apiReactToChatMessage = ({ channelId, messageId, emoji, isGiven }: Reaction) =>
  Post({
    url: `${inChannel(channelId)}/react/${pathSegment(messageId)}`,
    body: { emoji, react_action: isGiven ? 'add' : 'remove' },
    customBaseUrl: chatBaseUrl,
  }).promise;

type Report = { channelId: number; messageId: Numeric; reasonId: number };

export const apiReportChatMessage = ({ channelId, messageId, reasonId }: Report) =>
  Post({
    url: `${inChannel(channelId)}/report/${pathSegment(messageId)}`,
    body: { flag_type_id: reasonId },
    customBaseUrl: chatBaseUrl,
  }).promise;
