import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { createRecordChange } from '@/data/changes/recordChange';
import type { Numeric } from '@/data/coins/numeric';

import { apiGetChatMessages, apiReactToChatMessage } from './api';
import { type ChatHistory, isSameId } from './history';
import type { ChatMessage } from './models';
import { hasReacted, setReaction } from './reactions';

/** `replyTo` is the message above a reply. */
type Place = { channelId: number; messageId: Numeric; replyTo?: Numeric };

const getHeld = ({ channelId, replyTo }: Omit<Place, 'messageId'>) => {
  const queryKey =
    replyTo === undefined ? QUERY_KEYS.chat.messages(channelId) : QUERY_KEYS.chat.thread(channelId, replyTo);
  return queryClient.getQueryData<ChatHistory>(queryKey)?.messages ?? [];
};

export const findHeldMessage = (place: Place) => getHeld(place).find(({ id }) => isSameId(id, place.messageId));

/** The message as the server has it now, from the page that begins with it. */
const askForMessage = async ({ channelId, messageId, replyTo }: Place) => {
  const held = getHeld({ channelId, replyTo });
  const newer = held[held.findIndex(({ id }) => isSameId(id, messageId)) - 1];
  const thread = replyTo === undefined ? undefined : findHeldMessage({ channelId, messageId: replyTo })?.thread;
  const place = {
    channelId,
    thread: thread && replyTo !== undefined ? { id: thread.id, messageId: replyTo } : undefined,
  };
  const page = await apiGetChatMessages(place, { before: newer?.id });
  const message = page.find(({ id }) => isSameId(id, messageId));
  if (!message) throw new Error('The chat no longer shows the message');
  return message;
};

export const changeReaction = createRecordChange<Place & { emoji: string }, boolean>({
  name: 'chat reaction',
  show: (message: Partial<ChatMessage>, { messageId, emoji }, isGiven) => {
    if (message.channelId === undefined || !message.reactions || !isSameId(message.id, messageId)) return message;
    const reactions = setReaction(message.reactions, emoji, isGiven);
    return reactions === message.reactions ? message : { ...message, reactions };
  },
  send: (reaction, isGiven) => apiReactToChatMessage({ ...reaction, isGiven }),
  ask: async ({ emoji, ...place }) => hasReacted((await askForMessage(place)).reactions, emoji),
});
