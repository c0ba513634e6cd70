import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import type { Numeric } from '@/data/coins/numeric';
import { isNewer, publishOnce } from '@/features/drafts';
import { getUserProfileQueryOptions } from '@/features/profile';
import { findPictureAddress } from '@/ui/images/pictureAddress';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { ChatEntity, ChatType } from '../entity';
import { apiCreateChatMessage, apiCreateChatThread, apiGetChatMessages, type ChatPlace } from '../messages/api';
import { beginHistory, changeMessage, isSameId } from '../messages/history';
import type { ChatAuthor, ChatMessage } from '../messages/models';
import { addPost, addReply } from '../messages/posts';
import { closeThreads, getChatMessagesQueryOptions } from '../messages/queries';
import { chatTexts } from '../texts';

const getMe = (queryClient: QueryClient): ChatAuthor | undefined => {
  const profile = queryClient.getQueryData(getUserProfileQueryOptions().queryKey)?.data;
  if (!profile?.id) return undefined;
  const { id, user_login, display_name, avatar } = profile;
  return { id, username: user_login, name: display_name, avatar: findPictureAddress([avatar.s64, avatar.s32]) };
};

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
    const author = getMe(queryClient);
    const isFetching = queryClient.isFetching({ queryKey }) > 0;
    if (id !== undefined && author) {
      const post = { id, text, author, createdAt: Date.now() };
      queryClient.setQueryData(queryKey, (history) => {
        if (!thread) return addPost(history, post, channelId);
        return history && changeMessage(history, thread.messageId, (message) => addReply(message, post, thread.id));
      });
    }
    // a page that was asked for before may lack the post
    if (isFetching || id === undefined || !author) void queryClient.refetchQueries({ queryKey });
    // its replies come anew, with this one
    if (thread) closeThreads(queryClient, channelId, thread.messageId);
  };

  const { mutateAsync, isPending } = useMutation({
    mutationFn: async ({ text, target }: { text: string; target?: ChatMessage }) => {
      const thread = target && { messageId: target.id, id: await getThreadId(target) };
      const reply = target && { in_reply_to_id: target.id };
      const newest = target
        ? target.thread?.lastReply
        : queryClient.getQueryData(getChatMessagesQueryOptions(channelId).queryKey)?.messages[0];
      const id = await publishOnce({
        subject: `chat ${channelId} ${target?.id ?? ''}`,
        words: { title: '', text, after: newest?.id },
        send: () => apiCreateChatMessage(channelId, { message: text, ...reply, ...getSubject(entity, type) }),
        find: async (words) => {
          const { messages } = beginHistory(await apiGetChatMessages({ channelId, thread }, {}));
          const last = messages.find(({ author }) => author?.id === getMe(queryClient)?.id);
          return last?.text === text && isNewer(last.id, words) ? last.id : undefined;
        },
      });
      show(id, text, thread);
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

  return { post, isPosting: isPending, replyTo, setReplyTo };
};
