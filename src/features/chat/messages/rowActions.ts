import { createContext, use } from 'react';

import type { Numeric } from '@/data/coins/numeric';

import type { ChatAuthor, ChatMessage } from './models';
import type { ReactionTarget } from './useReactToChatMessage';

/** A message or reply for which the menu opens. */
export type ChatActionTarget = { messageId: Numeric; author?: ChatAuthor };

/** On the screen. */
export type TouchPoint = { x: number; y: number };

/** What the rows of a chat ask of its screen. */
export type RowActions = {
  channelId: number;
  answer: (message: ChatMessage) => void;
  react: (target: ReactionTarget, emoji: string) => void;
  chooseReaction: (target: ReactionTarget, touch: TouchPoint) => void;
  openMenu: (target: ChatActionTarget) => void;
  closeThread: (message: ChatMessage) => void;
};

const RowActionsContext = createContext<RowActions | undefined>(undefined);

export const RowActionsProvider = RowActionsContext.Provider;

export const useRowActions = () => {
  const actions = use(RowActionsContext);
  if (!actions) throw new Error('A chat row outside a chat');
  return actions;
};
