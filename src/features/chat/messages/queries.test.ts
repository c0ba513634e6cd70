/*
 * Checks the chat's queries against the app's own query client, with just the requests replaced.
 * The tests put histories into the cache or load them through an observer, then look at what the
 * cache holds after a late page, a closed thread, a muted author or a new pull. All of them share
 * one client, so it is emptied after each test.
 */
import { notifyManager, QueryClientProvider, QueryObserver } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { createElement } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiGetChatMessages } from './api';
import { beginHistory, changeMessage, type ChatHistory } from './history';
import { type ChatMessage, readChatMessages } from './models';
import { closeThreads, dropAuthor, getThreadQueryOptions, useChatMessagesQuery } from './queries';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
// Replaces the module's functions by mocks, so each test queues the pages it wants before it
// starts a fetch.
jest.mock('./api');

/**
 * Shared by the tests; `options.queryKey` is where the thread's replies are held.
 */
const options = getThreadQueryOptions({ channelId: 7, messageId: 1, threadId: 3 });
const getReplies = () => queryClient.getQueryData(options.queryKey)?.messages;

/** Leaves the next page on its way until the returned function is called. */
const delayPage = () => {
  // The promise is queued at once and resolved later by hand, which lets a test change the cache
  // in between. The ids also serve as times, so higher ids come first.
  const page = Promise.withResolvers<ChatMessage[]>();
  jest.mocked(apiGetChatMessages).mockReturnValueOnce(page.promise);
  return (...ids: number[]) => page.resolve(readChatMessages(ids.map((id) => ({ id, created_at: id }))));
};

// Otherwise replies held by one test would be there when the next one starts.
afterEach(() => queryClient.clear());

// The first page brings 8 and 9. While 6 and 7 are on their way, reply 9 is changed in the cache;
// the result must have both the change and the older replies.
test('a thread loads backwards, and keeps what changed while replies were on their way', async () => {
  const thread = new QueryObserver(queryClient, options);
  // The listener does nothing; subscribing keeps the query in use while the test runs.
  const stop = thread.subscribe(() => {});
  delayPage()(8, 9);
  await thread.refetch();
  const arrive = delayPage();
  const loading = thread.refetch();
  queryClient.setQueryData(
    options.queryKey,
    (history) => history && changeMessage(history, 9, (reply) => ({ ...reply, text: 'Changed' })),
  );
  arrive(6, 7);
  await loading;
  expect(getReplies()?.map(({ id, text }) => `${id}${text}`)).toEqual(['9Changed', '8', '7', '6']);
  // The second request asks for what lies before 8, the oldest reply held by then.
  expect(apiGetChatMessages).toHaveBeenLastCalledWith(expect.anything(), expect.objectContaining({ before: 8 }));
  stop();
});

// The thread is closed between asking and arriving. The late page with 9 must not be written, or
// the thread would open by itself.
test('replies that come after their thread was closed do not open it again', async () => {
  const thread = new QueryObserver(queryClient, options);
  const stop = thread.subscribe(() => {});
  const arrive = delayPage();
  const loading = thread.refetch();
  closeThreads(queryClient, 7, 1);
  arrive(9);
  await loading;
  expect(getReplies()).toBeUndefined();
  stop();
});

// User 2 is muted and appears as an author, as the last to reply and as a participant, in two
// chats and a thread.
test('whoever is muted leaves every chat that is held, threads included', () => {
  const by = (id: number, author: number) => ({ id, user: { id: author } });
  const reply = { last_reply_id: 5, last_reply_user: { id: 2 } };
  const chats = {
    here: [
      by(1, 2),
      { ...by(3, 4), thread: { id: 3, reply_count: 2, preview: reply } },
      { ...by(2, 4), thread: { id: 2, reply_count: 1, preview: { ...reply, participant_users: [{ id: 2 }] } } },
    ],
    elsewhere: [by(1, 2), by(2, 3)],
    flooded: [by(1, 2), by(2, 2)],
  };
  // Matched to the chats by position: `here` is the list of channel 7, `elsewhere` a thread in it,
  // and `flooded` the list of channel 8.
  const keys = [QUERY_KEYS.chat.messages(7), QUERY_KEYS.chat.thread(7, 3), QUERY_KEYS.chat.messages(8)];
  Object.values(chats).forEach((page, place) =>
    queryClient.setQueryData(keys[place]!, beginHistory(readChatMessages(page))),
  );
  dropAuthor(queryClient, 2);
  const [here, elsewhere, flooded] = keys.map((key) => queryClient.getQueryData<ChatHistory>(key)?.messages);
  // Message 1 is gone. Thread 3 lists no participants, so its count of 2 stays although the last
  // reply is dropped; in thread 2 the muted user was the only one, so the count falls to 0.
  expect(here).toMatchObject([
    { id: 3, thread: { replyCount: 2, lastReply: undefined } },
    // nobody else has replied
    { id: 2, thread: { replyCount: 0 } },
  ]);
  expect(elsewhere).toMatchObject([{ id: 2 }]);
  // it begins anew
  expect(flooded).toBeUndefined();
});

// The list and one open thread are put into the cache first, so that the effect of a pull on the
// thread can be seen.
test('threads stay open when a pull fails, and close when it brings new messages', async () => {
  queryClient.setQueryData(QUERY_KEYS.chat.messages(7), beginHistory(readChatMessages([{ id: 1 }])));
  queryClient.setQueryData(options.queryKey, beginHistory(readChatMessages([{ id: 9 }])));
  const { result } = await renderHook(() => useChatMessagesQuery(7), {
    // The hook has to work on the same client that the test fills and reads.
    wrapper: ({ children }) => createElement(QueryClientProvider, { client: queryClient }, children),
  });
  // The failed pull comes first: the reply must survive it. The pull after it succeeds, and even
  // with an empty page it closes the thread.
  jest.mocked(apiGetChatMessages).mockRejectedValueOnce({ status: 0, message: '' });
  await act(() => result.current.refetch());
  expect(getReplies()).toHaveLength(1);
  jest.mocked(apiGetChatMessages).mockResolvedValueOnce([]);
  await act(() => result.current.refetch());
  expect(getReplies()).toBeUndefined();
});
