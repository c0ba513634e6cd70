import { NavigationContainer } from '@react-navigation/native';
import { notifyManager, QueryClientProvider, QueryObserver } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { noteNewestId } from '@/data/publishing/place';
import { forgetWriting } from '@/data/publishing/writing';
import { textDraft, useDraft } from '@/features/drafts';

import type { ChatEntity, ChatType } from '../entity';
import { apiCreateChatMessage, apiCreateChatThread, apiGetChatMessages } from '../messages/api';
import { beginHistory, changeMessage, type ChatHistory } from '../messages/history';
import { type ChatMessage, readChatMessages } from '../messages/models';
import { getChatMessagesQueryOptions } from '../messages/queries';
import { useChatPost } from './useChatPost';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
jest.mock('../messages/api');
jest.mock('@/ui/toast/toast', () => ({ useToast: () => () => {} }));
jest.mock('@/core/utils/account', () => ({ checkJwtIsExist: () => true }));

const queryKey = QUERY_KEYS.chat.messages(7);
const getMessages = () => queryClient.getQueryData<ChatHistory>(queryKey)?.messages ?? [];
const coin: ChatEntity = { id: 1, slug: 'bitcoin', name: 'Bitcoin', channel: { channel_id: 7, name: '' } };

const open = (entity = coin, type: ChatType = 'market') =>
  renderHook(() => useChatPost({ entity, type, onPosted: () => {} }), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <LanguageProvider>
          <NavigationContainer>{children}</NavigationContainer>
        </LanguageProvider>
      </QueryClientProvider>
    ),
  });

beforeEach(() => {
  jest.mocked(apiGetChatMessages).mockResolvedValue([]);
  queryClient.setQueryData(QUERY_KEYS.user.profile, {
    data: { id: 5, user_login: 'mina', display_name: 'Mina', avatar: {} },
  });
  queryClient.setQueryData(queryKey, beginHistory(readChatMessages([{ id: 1, user: { id: 2, username: 'reza' } }])));
});
afterEach(() => queryClient.clear());

test('a reply whose post failed finds its thread at the next try, and keeps what came meanwhile', async () => {
  jest.mocked(apiCreateChatThread).mockResolvedValue(30);
  jest.mocked(apiCreateChatMessage).mockRejectedValueOnce({ status: 0, message: '' }).mockResolvedValueOnce(31);
  const { result } = await open();
  await act(async () => result.current.setReplyTo(getMessages()[0]));
  await noteNewestId(result.current.place);
  expect(await act(() => result.current.post('Yes!'))).toBe(false);
  const reactions = [{ emoji: 'joy', count: 1, reacted: false }];
  await act(async () =>
    queryClient.setQueryData<ChatHistory>(
      queryKey,
      (history) => history && changeMessage(history, 1, (message): ChatMessage => ({ ...message, reactions })),
    ),
  );
  expect(await act(() => result.current.post('Yes!'))).toBe(true);

  expect(apiCreateChatThread).toHaveBeenCalledTimes(1);
  expect(apiCreateChatMessage).toHaveBeenLastCalledWith(7, { message: 'Yes!', in_reply_to_id: 1 });
  const [message] = getMessages();
  expect(message?.reactions).toEqual(reactions);
  expect(message?.thread).toMatchObject({ id: 30, replyCount: 1, lastReply: { id: 31, text: 'Yes!' } });
  expect(message?.thread?.participants.map(({ username }) => username)).toEqual(['reza', 'mina']);
  expect(result.current.replyTo).toBeUndefined();
});

const enter = (userId: number) =>
  act(async () => void queryClient.setQueryData(QUERY_KEYS.user.profile, { data: { user_id: userId } }));

test.each([
  ['a guest who signs in writes on', [0, 7], 1],
  ['somebody who signs in again writes on', [7, 0, 7], 1],
  ['the next user begins anew', [7, 0, 9], undefined],
])('on a page with an answer that is being written %s', async (_who, [writer = 0, ...users], answered) => {
  await enter(writer);
  const { result } = await open();
  await act(async () => result.current.setReplyTo(getMessages()[0]));
  for (const user of users) await enter(user);
  expect(result.current.replyTo?.id).toBe(answered);
});

test.each([
  ['a text still answers its message', 'Yes!', 1],
  ['without a text nothing is answered', '', undefined],
])('when a chat opens again %s', async (_case, text, answered) => {
  const { result, unmount } = await open();
  await act(async () => result.current.setReplyTo(getMessages()[0]));
  const field = await renderHook(() => useDraft(result.current.place.subject, textDraft), {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await act(async () => field.result.current[1](() => text));
  await act(async () => unmount());
  const again = await open();
  expect(again.result.current.replyTo?.id).toBe(answered);
  expect(again.result.current.place.root).toBe(answered);
  await act(async () => field.result.current[1](() => ''));
});

test.each([
  ['market', { coin_slug: 'bitcoin' }],
  ['exchange', { exchange_slug: 'bitcoin' }],
  ['gold_platform', {}],
] as const)('in the general chat a message from a page of the kind %s says what it is about', async (type, subject) => {
  jest.mocked(apiCreateChatMessage).mockResolvedValueOnce(32);
  const { result } = await open({ ...coin, channel: { ...coin.channel, show_poll: true } }, type);
  await act(() => result.current.post('Hello'));
  expect(apiCreateChatMessage).toHaveBeenLastCalledWith(7, { message: 'Hello', ...subject });
  expect(getMessages()[0]?.coinId).toBe(type === 'market' ? coin.id : undefined);
});

test('a post shows although nothing is held any more', async () => {
  jest.mocked(apiCreateChatMessage).mockResolvedValueOnce(33);
  queryClient.removeQueries({ queryKey });
  const { result } = await open();
  await act(() => result.current.post('1 < 2'));
  expect(getMessages()).toMatchObject([{ id: 33, text: '1 < 2', html: '<p>1 &lt; 2</p>', author: { name: 'Mina' } }]);
});

test.each([
  ['an hour', 60, 1],
  ['a minute', 1, 0],
])('what others have written in %s since the chat was read comes with the next message', async (_time, age, times) => {
  jest.mocked(apiCreateChatMessage).mockResolvedValueOnce(33);
  const updatedAt = Date.now() - age * 60_000;
  queryClient.setQueryData(queryKey, (history: ChatHistory | undefined) => history && { ...history }, { updatedAt });
  const { result } = await open();
  const chat = new QueryObserver(queryClient, getChatMessagesQueryOptions(7));
  const stop = chat.subscribe(() => {});
  jest.mocked(apiGetChatMessages).mockClear();
  await act(() => result.current.post('Hello'));
  expect(apiGetChatMessages).toHaveBeenCalledTimes(times);
  stop();
});

test('a message that arrived although its answer did not is posted', async () => {
  jest.mocked(apiCreateChatMessage).mockRejectedValueOnce({ status: 0, message: '' });
  const sent = { id: 34, user: { id: 5 }, content_info: { main_message: { message: 'Hello' } } };
  const { result } = await open();
  await noteNewestId(result.current.place);
  jest.mocked(apiGetChatMessages).mockResolvedValueOnce(readChatMessages([sent]));
  expect(await act(() => result.current.post('Hello'))).toBe(true);
  expect(getMessages()[0]).toMatchObject({ id: 34, text: 'Hello' });
});

test.each([
  ['once the list has been renewed', [], [false, true]],
  ['at the third press where it can not be', [{ status: 0, message: '' }], [false, false, true]],
])('a message of which nobody knows whether it arrived can be posted again %s', async (_when, failures, outcomes) => {
  const held = { id: 34, user: { id: 5 }, content_info: { main_message: { message: 'Hello' } } };
  const page = readChatMessages([held]);
  queryClient.setQueryData(queryKey, beginHistory(page));
  jest.mocked(apiGetChatMessages).mockResolvedValue(page);
  for (const failure of failures) jest.mocked(apiGetChatMessages).mockRejectedValueOnce(failure);
  jest.mocked(apiCreateChatMessage).mockRejectedValueOnce({ status: 0, message: '' }).mockResolvedValueOnce(35);
  const stop = new QueryObserver(queryClient, getChatMessagesQueryOptions(7)).subscribe(() => {});
  const { result } = await open();
  forgetWriting(result.current.place);
  for (const outcome of outcomes) expect(await act(() => result.current.post('Hello'))).toBe(outcome);
  expect(getMessages().map(({ id }) => id)).toEqual([35, 34]);
  stop();
});
