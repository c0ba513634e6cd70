/*
 * Fills the query cache with a long history and then opens the chat screen on it. The messages of
 * one channel serve as samples, and a second query repeats them and stores them under another
 * channel's key. The screen is rendered only after that query succeeds, so the history is in place
 * before it mounts.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';

import { ChatScreen } from '@/features/chat';
import { beginHistory } from '@/features/chat/messages/history';
import { getChatMessagesQueryOptions } from '@/features/chat/messages/queries';

const MESSAGES = 2000;
const SAMPLE = 101;
const LONG = 999_999;

const entity = { id: 1, slug: 'bitcoin', name: 'Bitcoin', channel: { channel_id: LONG, name: 'Bitcoin' } };

/** A chat of two thousand messages, all of them held. */
export const Page = () => {
  const queryClient = useQueryClient();
  const { data } = useQuery(getChatMessagesQueryOptions(SAMPLE));
  const { isSuccess } = useQuery({
    queryKey: ['develop', 'chat'],
    queryFn: () => {
      const samples = data?.messages ?? [];
      // Index 0 is the newest message and each next one is a minute older, so 2,000 messages reach
      // back 1,999 minutes, about 33 hours. The index replaces the id because repeated samples
      // would share one.
      const messages = Array.from({ length: MESSAGES }, (_, index) => samples[index % samples.length]).flatMap(
        (message, index) => (message ? [{ ...message, id: index, createdAt: Date.now() - index * 60_000 }] : []),
      );
      // The key must belong to the same channel id that the entity carries.
      queryClient.setQueryData(getChatMessagesQueryOptions(LONG).queryKey, beginHistory(messages));
      return true;
    },
    enabled: Boolean(data?.messages.length),
  });
  return isSuccess && <ChatScreen entity={entity} type="gold_platform" />;
};
