import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import type { Numeric } from '@/data/coins/numeric';
import { publishOnce } from '@/data/publishing/publishOnce';
import { renewList } from '@/data/publishing/renewList';
import { usePublication } from '@/data/publishing/usePublication';
import { readId } from '@/data/requests/readers';
import { readDraft, useDraft, useWriter } from '@/features/drafts';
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
import { type Answered, answeredDraft, toAnswered } from './answered';
import { getMe, getPostPlace, getPostSubject } from './postPlace';

/** In the general chat a message says what it is about. */
const getSubject = ({ channel, slug }: ChatEntity, type: ChatType) => {
  if (!channel.show_poll || type === 'gold_platform') return undefined;
  return type === 'market' ? { coin_slug: slug } : { exchange_slug: slug };
};

type Options = {
  entity: ChatEntity;
  type: ChatType;
  /** With the message that a reply answers. */
  onPosted: (answered?: Answered) => void;
};

/** Writes messages, and replies while `replyTo` is set. */
export const useChatPost = ({ entity, type, onPosted }: Options) => {
  const requireSignIn = useRequireSignIn();
  const queryClient = useQueryClient();
  const toast = useToast();
  const handleError = useErrorHandler();
  const channelId = entity.channel.channel_id;
  const subject = getSubject(entity, type);
  const draft = getPostSubject({ entity, type });
  const writer = useWriter();
  const [replyTo, changeReplyTo] = useDraft(`${draft} answered`, answeredDraft);

  const begin = useEffectEvent(() => {
    if (readDraft(writer, draft) === undefined) changeReplyTo(() => undefined);
  });
  useEffect(() => begin(), [draft]);

  const getThreadId = async ({ id, threadId }: Answered) => {
    if (threadId !== undefined) return threadId;
    const created = await apiCreateChatThread(channelId, id);
    // if the reply fails, the next try finds the thread
    changeReplyTo((current) => (current && isSameId(current.id, id) ? { ...current, threadId: created } : current));
    return created;
  };

  const show = (id: Numeric | undefined, text: string, thread: ChatPlace['thread']) => {
    const { queryKey } = getChatMessagesQueryOptions(channelId);
    const author = getMe();
    const isFetching = queryClient.isFetching({ queryKey }) > 0;
    // others have written between an old list and this message
    const hasGap = !thread && queryClient.getQueryCache().find({ queryKey })?.isStale();
    if (id !== undefined && author) {
      const post = { id, text, author, createdAt: Date.now() };
      const about = { channelId, coinId: subject?.coin_slug ? readId(entity.id) : undefined };
      queryClient.setQueryData(queryKey, (history) => {
        if (!thread) return addPost(history, post, about);
        return history && changeMessage(history, thread.messageId, (message) => addReply(message, post, thread.id));
      });
    }
    // a page that was asked for before may lack the post
    if (isFetching || hasGap || id === undefined || !author) void queryClient.refetchQueries({ queryKey });
    // its replies come anew, with this one
    if (thread) closeThreads(queryClient, channelId, thread.messageId);
  };

  const renew = async () => {
    const isRenewed = await renewList(getChatMessagesQueryOptions(channelId).queryKey);
    // their replies come anew, too
    if (isRenewed) closeThreads(queryClient, channelId);
    return isRenewed;
  };

  const { mutateAsync, isPending } = usePublication({
    subject: draft,
    mutationFn: async ({ text, target }: { text: string; target?: Answered }) => {
      const thread = target && { messageId: target.id, id: await getThreadId(target) };
      const reply = target && { in_reply_to_id: target.id };
      const { id } = await publishOnce({
        place: getPostPlace({ entity, type, target: target && { id: target.id, threadId: thread?.id } }),
        words: text,
        text: text.trim(),
        send: async () => ({ id: await apiCreateChatMessage(channelId, { message: text, ...reply, ...subject }) }),
        renewList: renew,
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
      handleError(failure, { subject: chatTexts.yourMessage, task: 'sent' });
      return false;
    }
    toast({ type: 'success', message: chatTexts.sent });
    changeReplyTo((current) => (isSameId(current?.id, replyTo?.id) ? undefined : current));
    onPosted(replyTo);
    return true;
  };

  return {
    place: getPostPlace({ entity, type, target: replyTo }),
    post,
    isPosting: isPending,
    replyTo,
    setReplyTo: (message?: ChatMessage) => changeReplyTo(() => message && toAnswered(message)),
  };
};
