import { useMutation, useQueryClient } from '@tanstack/react-query';

import { QUERY_KEYS } from '@/data/cache/queryKeys';
import type { Numeric } from '@/data/coins/numeric';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { chatTexts } from '../texts';
import { apiReactToChatMessage } from './api';
import { changeMessage, type ChatHistory, isSameId } from './history';
import type { ChatMessage } from './models';
import { hasReacted, setReaction } from './reactions';

/** What somebody reacts to; `replyTo` is the message above a reply. */
export type ReactionTarget = { message: ChatMessage; replyTo?: Numeric };

type Reaction = { channelId: number; messageId: Numeric; replyTo?: Numeric; emoji: string; isGiven: boolean };

/** Gives the user's reaction or takes it back: seen at once, and undone alone when the request fails. */
export const useReactToChatMessage = (channelId: number) => {
  const queryClient = useQueryClient();
  const toast = useToast();
  const handleError = useErrorHandler();

  const getKey = (replyTo?: Numeric) =>
    replyTo === undefined ? QUERY_KEYS.chat.messages(channelId) : QUERY_KEYS.chat.thread(channelId, replyTo);

  const mark = ({ messageId, replyTo, emoji, isGiven }: Reaction) =>
    queryClient.setQueryData<ChatHistory>(
      getKey(replyTo),
      (history) =>
        history &&
        changeMessage(history, messageId, (message) => {
          const reactions = setReaction(message.reactions, emoji, isGiven);
          return reactions === message.reactions ? message : { ...message, reactions };
        }),
    );

  const { mutate } = useMutation({
    mutationFn: apiReactToChatMessage,
    // the servers hear of them in the order of the presses
    scope: { id: 'chat reactions' },
    onSuccess: (_reply, { isGiven }: Reaction) => {
      if (isGiven) toast({ type: 'success', message: chatTexts.reacted });
    },
    onError: (failure, reaction) => {
      mark({ ...reaction, isGiven: !reaction.isGiven });
      handleError(failure);
    },
  });

  return ({ message, replyTo }: ReactionTarget, emoji: string) => {
    // the row may not have been drawn again since the last press
    const history = queryClient.getQueryData<ChatHistory>(getKey(replyTo));
    const held = history?.messages.find(({ id }) => isSameId(id, message.id)) ?? message;
    const isGiven = !hasReacted(held.reactions, emoji);
    const reaction = { channelId, messageId: message.id, replyTo, emoji, isGiven };
    mark(reaction);
    mutate(reaction);
  };
};
