import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { renewQuietly } from '@/data/cache/renewQuietly';
import type { Numeric } from '@/data/coins/numeric';
import { UnknownOutcome } from '@/data/publishing/lostAnswer';
import { publishOnce } from '@/data/publishing/publishOnce';
import { readId } from '@/data/requests/readers';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { ChatEntity, ChatType } from '../entity';
import { apiCreateChatMessage, apiCreateChatThread, type ChatPlace } from '../messages/api';
import { changeMessage, isSameId } from '../messages/history';
import type { ChatMessage } from '../messages/models';
import { addPost, addReply } from '../messages/posts';
import { closeThreads, getChatMessagesQueryOptions } from '../messages/queries';
import { chatTexts } from '../texts';
import { getMe, getPostPlace } from './postPlace';

/** In the general chat a message says what it is about. */
const getSubject = ({ channel, slug }: ChatEntity, type: ChatType) => {
  if (!channel.show_poll || type === 'gold_platform') return undefined;
  return type === 'market' ? { coin_slug: slug } : { exchange_slug: slug };
};

type Options = {
  entity: ChatEntity;
  type: ChatType;
  /** With the message that a reply answers. */
  onPosted: (answered?: ChatMessage) => void;
};

/** Writes messages, and replies while `replyTo` is set. */
export const useChatPost = ({ entity, type, onPosted }: Options) => {
  const requireSignIn = useRequireSignIn();
  const queryClient = useQueryClient();
  const toast = useToast();
  const handleError = useErrorHandler();
  const [replyTo, setReplyTo] = useState<ChatMessage>();
  const channelId = entity.channel.channel_id;
  const subject = getSubject(entity, type);

  const getThreadId = async (message: ChatMessage) => {
    if (message.thread) return message.thread.id;
    const id = await apiCreateChatThread(channelId, message.id);
    // if the reply fails, the next try finds the thread
    const thread = { id, replyCount: 0, participants: [] };
    setReplyTo((current) => (current === message ? { ...message, thread } : current));
    return id;
  };

  const show = (id: Numeric | undefined, text: string, thread: ChatPlace['thread']) => {
    const { queryKey } = getChatMessagesQueryOptions(channelId);
    const author = getMe();
    const isFetching = queryClient.isFetching({ queryKey }) > 0;
    if (id !== undefined && author) {
      const post = { id, text, author, createdAt: Date.now() };
      const about = { channelId, coinId: subject?.coin_slug ? readId(entity.id) : undefined };
      queryClient.setQueryData(queryKey, (history) => {
        if (!thread) return addPost(history, post, about);
        return history && changeMessage(history, thread.messageId, (message) => addReply(message, post, thread.id));
      });
    }
    // a page that was asked for before may lack the post
    if (isFetching || id === undefined || !author) void queryClient.refetchQueries({ queryKey });
    // its replies come anew, with this one
    if (thread) closeThreads(queryClient, channelId, thread.messageId);
  };

  const renew = async () => {
    const isRenewed = await renewQuietly(getChatMessagesQueryOptions(channelId).queryKey);
    // their replies come anew, too
    if (isRenewed) closeThreads(queryClient, channelId);
  };

  const { mutateAsync, isPending } = useMutation({
    mutationFn: async ({ text, target }: { text: string; target?: ChatMessage }) => {
      const thread = target && { messageId: target.id, id: await getThreadId(target) };
      const reply = target && { in_reply_to_id: target.id };
      const { id } = await publishOnce({
        place: getPostPlace({ entity, type, target, threadId: thread?.id }),
        version: { words: text, text: text.trim() },
        send: async () => ({ id: await apiCreateChatMessage(channelId, { message: text, ...reply, ...subject }) }),
      });
      show(id, text, thread);
    },
    onError: (failure) => {
      if (failure instanceof UnknownOutcome) void renew();
    },
  });

  /** Tells whether the text was posted. */
  const post = async (text: string) => {
    // while the page loads nobody knows where to
    if (!text.trim() || !channelId) return false;
    if (!requireSignIn()) return false;
    try {
      await mutateAsync({ text, target: replyTo });
    } catch (failure) {
      handleError(failure);
      return false;
    }
    toast({ type: 'success', message: chatTexts.sent });
    setReplyTo((current) => (isSameId(current?.id, replyTo?.id) ? undefined : current));
    onPosted(replyTo);
    return true;
  };

  return {
    place: getPostPlace({ entity, type, target: replyTo, threadId: replyTo?.thread?.id }),
    post,
    isPosting: isPending,
    replyTo,
    setReplyTo,
  };
};
