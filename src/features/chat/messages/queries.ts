import { type QueryClient, queryOptions, useMutation, useQueryClient } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { withQueryFields } from '@/data/cache/withQueryFields';
import type { Numeric } from '@/data/coins/numeric';

import { apiGetChatMessages } from './api';
import { beginHistory, type ChatHistory, continueHistory, withoutAuthor } from './history';
import type { ChatMessage } from './models';

const kept = {
  // the histories keep unchanged messages themselves: the library would compare them place by place
  structuralSharing: false,
  ...keepFor(STALE.MINUTES.THIRTY),
} as const;

/** A fetch begins with the newest page. */
export const getChatMessagesQueryOptions = (channelId: number) =>
  queryOptions({
    queryKey: QUERY_KEYS.chat.messages(channelId),
    queryFn: async ({ client, queryKey, signal }) => {
      const page = await apiGetChatMessages({ channelId }, { signal });
      return beginHistory(page, client.getQueryData<ChatHistory>(queryKey)?.messages);
    },
    ...kept,
  });

const loadOlderMessages = async (queryClient: QueryClient, channelId: number) => {
  const { queryKey } = getChatMessagesQueryOptions(channelId);
  const oldest = queryClient.getQueryData(queryKey)?.messages.at(-1);
  if (!oldest) return;
  const page = await apiGetChatMessages({ channelId }, { before: oldest.id });
  queryClient.setQueryData(queryKey, (history) => history && continueHistory(history, oldest, page));
};

const none: ChatMessage[] = [];

/** The messages of a channel, in the form of a list that loads as it is read. */
export const useChatMessagesQuery = (channelId: number) => {
  const queryClient = useQueryClient();
  const query = useQuery({ ...getChatMessagesQueryOptions(channelId), enabled: channelId > 0 });
  const older = useMutation({ mutationFn: () => loadOlderMessages(queryClient, channelId) });
  const { mutateAsync, reset } = older;
  return withQueryFields(query, {
    messages: query.data?.messages ?? none,
    hasNextPage: query.data?.hasOlder ?? false,
    isFetching: query.isFetching || older.isPending,
    isFetchingNextPage: older.isPending,
    isError: query.isError || older.isError,
    isFetchNextPageError: older.isError,
    fetchNextPage: () => mutateAsync().catch(() => {}),
    refetch: async () => {
      if (!channelId) return;
      reset();
      const { isSuccess } = await query.refetch();
      // their replies come anew, which takes a network
      if (isSuccess) closeThreads(queryClient, channelId);
    },
  });
};

type ThreadPlace = { channelId: number; messageId: Numeric; threadId: Numeric };

/**
 * The replies under a message. Nothing is there until the thread is opened with `refetch`, and each further `refetch`
 * brings older ones.
 */
export const getThreadQueryOptions = ({ channelId, messageId, threadId }: ThreadPlace) =>
  queryOptions({
    queryKey: QUERY_KEYS.chat.thread(channelId, messageId),
    queryFn: async ({ client, queryKey, signal }): Promise<ChatHistory> => {
      const getHeld = () => client.getQueryData<ChatHistory>(queryKey);
      const oldest = getHeld()?.messages.at(-1);
      const place = { channelId, thread: { id: threadId, messageId } };
      const page = await apiGetChatMessages(place, { before: oldest?.id, signal });
      const held = getHeld();
      return held && oldest ? continueHistory(held, oldest, page) : beginHistory(page);
    },
    enabled: false,
    ...kept,
  });

/** Back to their previews; replies that are still on their way are dropped. */
export const closeThreads = (queryClient: QueryClient, channelId: number, messageId?: Numeric) =>
  void queryClient.resetQueries({ queryKey: QUERY_KEYS.chat.thread(channelId, messageId) });

const isEmpty = (history?: ChatHistory) => history?.messages.length === 0;

/** Somebody whom the user has muted leaves every chat that is held. One in which nobody else has written begins anew. */
export const dropAuthor = (queryClient: QueryClient, userId: number) => {
  const chats = { queryKey: QUERY_KEYS.chat.all };
  queryClient.setQueriesData<ChatHistory>(chats, (history) => history && withoutAuthor(history, userId));
  void queryClient.resetQueries({ ...chats, predicate: ({ state }) => isEmpty(state.data as ChatHistory | undefined) });
};
