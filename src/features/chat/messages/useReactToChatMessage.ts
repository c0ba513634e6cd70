import type { Numeric } from '@/data/coins/numeric';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';
import { useNamedMessage } from '@/ui/toast/useNamedMessage';

import { chatTexts } from '../texts';
import { changeReaction, findHeldMessage } from './changeReaction';
import type { ChatMessage } from './models';
import { hasReacted } from './reactions';

/** What somebody reacts to; `replyTo` is the message above a reply. */
export type ReactionTarget = { message: ChatMessage; replyTo?: Numeric };

/** Gives the user's reaction or takes it back. */
export const useReactToChatMessage = (channelId: number) => {
  const toast = useToast();
  const handleError = useErrorHandler();
  const nameMessage = useNamedMessage();

  const react = async ({ message, replyTo }: ReactionTarget, emoji: string) => {
    const place = { channelId, messageId: message.id, replyTo };
    // the row may not have been drawn again since the last press
    const former = hasReacted((findHeldMessage(place) ?? message).reactions, emoji);
    try {
      const isGiven = await changeReaction({ id: { ...place, emoji }, former, value: !former });
      if (isGiven) toast({ type: 'success', message: nameMessage(chatTexts.yourReaction, chatTexts.reacted) });
    } catch (failure) {
      handleError(failure, { subject: chatTexts.yourReaction });
    }
  };
  return (target: ReactionTarget, emoji: string) => void react(target, emoji);
};
