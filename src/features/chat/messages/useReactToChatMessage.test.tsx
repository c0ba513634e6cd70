/*
 * Drives useReactToChatMessage with the network calls mocked and reads the outcome from the query
 * cache, not from a drawn row. Each test seeds channel 7 with one message through open, presses
 * through the function that open returns, and compares emoji, count and own state as short
 * strings. The tests share one query client, so it is emptied after each of them.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiGetChatMessages, apiReactToChatMessage } from './api';
import { beginHistory, type ChatHistory } from './history';
import { type ChatMessage, readChatMessages } from './models';
import { getChatMessagesQueryOptions } from './queries';
import { useReactToChatMessage } from './useReactToChatMessage';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
// Jest lifts this above the imports, so the hook gets the mocked calls too; each test sets their
// answers.
jest.mock('./api');
jest.mock('@/ui/toast/toast', () => ({ useToast: () => () => {} }));

const queryKey = QUERY_KEYS.chat.messages(7);
const getMessage = () => queryClient.getQueryData<ChatHistory>(queryKey)?.messages[0] as ChatMessage;
const getReactions = () => getMessage().reactions.map(({ emoji, count, reacted }) => `${emoji} ${count} ${reacted}`);
const sent = { id: 1, reactions: [{ emoji: 'heart', count: 3, reacted: false }] };

const open = async () => {
  queryClient.setQueryData(queryKey, beginHistory(readChatMessages([sent])));
  const { result } = await renderHook(() => useReactToChatMessage(7), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <LanguageProvider>{children}</LanguageProvider>
      </QueryClientProvider>
    ),
  });
  // The hook's latest function is read at each press, and act lets the optimistic change settle
  // even while the request is still open.
  return (message: ChatMessage, emoji: string) => act(async () => result.current({ message }, emoji));
};

afterEach(() => queryClient.clear());

test('a reaction that fails takes back itself, and nothing that came since', async () => {
  const answer = Promise.withResolvers<never>();
  // The first request, for heart, stays open until the test rejects it; the later one, for joy,
  // succeeds.
  jest
    .mocked(apiReactToChatMessage)
    .mockReturnValueOnce(answer.promise)
    .mockResolvedValue({ status: 'success', data: {} });
  const react = await open();
  await react(getMessage(), 'heart');
  await react(getMessage(), 'joy');
  expect(getReactions()).toEqual(['heart 4 true', 'joy 1 true']);
  await act(async () => answer.reject({ status: 500, message: '' }));
  // Only heart goes back from 4 to 3. Restoring the whole list as it was before the first press
  // would also lose joy, which came in between.
  expect(getReactions()).toEqual(['heart 3 false', 'joy 1 true']);
});

test('a second press takes the reaction back, though the row still shows the first state', async () => {
  jest.mocked(apiReactToChatMessage).mockResolvedValue({ status: 'success', data: {} });
  const react = await open();
  // Kept from before the first press, so the second one passes a message without sob, as a row not
  // yet drawn again would.
  const drawn = getMessage();
  await react(drawn, 'sob');
  await react(drawn, 'sob');
  expect(getReactions()).toEqual(['heart 3 false']);
  // The last two calls are those of this test, whatever the mock recorded earlier.
  expect(
    jest
      .mocked(apiReactToChatMessage)
      .mock.calls.slice(-2)
      .map(([{ isGiven }]) => isGiven),
  ).toEqual([true, false]);
});

test('a pull while a reaction is on its way does not bring the former state back', async () => {
  jest.mocked(apiReactToChatMessage).mockResolvedValue({ status: 'success', data: {} });
  const page = Promise.withResolvers<ChatMessage[]>();
  jest.mocked(apiGetChatMessages).mockReturnValue(page.promise);
  const react = await open();
  // A staleTime of 0 makes the fetch run although the seeded history is fresh.
  const pulled = queryClient.fetchQuery({ ...getChatMessagesQueryOptions(7), staleTime: 0 });
  await react(getMessage(), 'heart');
  // The page still says 3 and not reacted, as it was before the press; the cache has to keep 4.
  page.resolve(readChatMessages([sent]));
  await pulled;
  expect(getReactions()).toEqual(['heart 4 true']);
});
