import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { UnknownOutcome } from '@/data/publishing/lostAnswer';
import { noteNewestId } from '@/data/publishing/place';
import { Get, Post } from '@/data/requests/http';
import { persistAuthTokenPayload } from '@/data/session/tokens';

import { getCommentPlace, useCommentsQuery, useCreateCommentMutation } from './queries';

notifyManager.setScheduler(queueMicrotask);
jest.mock('@/data/requests/http');
afterEach(() => queryClient.clear());

let newest = 1;

/** A thread in pages of two, with one comment more for each that is sent, whose answer gets lost. */
const openThread = (html: string) => {
  const comments: object[] = [{ id: newest++ }, { id: newest++ }, { id: newest++ }];
  jest.mocked(Get).mockImplementation(({ query }) => {
    const start = 2 * (Number(query?.page) - 1);
    const reply = { data: comments.slice(start, start + 2), meta: { count: comments.length } };
    return { promise: Promise.resolve(reply) } as ReturnType<typeof Get>;
  });
  jest.mocked(Post).mockImplementation(() => {
    comments.push({ id: newest++, cooked: `<p>${html}</p>`, yours: true });
    return { promise: Promise.reject({ status: 0, message: '' }) } as unknown as ReturnType<typeof Post>;
  });
  return { type: 'ideas', entityOrTopicId: newest };
};

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test.each([
  ['signs', '1 < 2, thanks!', '1 &lt; 2, <b>thanks</b>!', 'found'],
  ['quotes, spaces and emphasis', '"Very"  **good** ...', '“Very” <strong>good</strong> …', 'found'],
  ['an emoji among words', 'Thanks ❤️', 'Thanks <img class="emoji" alt=":heart:">', 'found'],
  ['an address', 'See https://a.test/b', 'See <a href="https://a.test/b">https://a.test/b</a>', 'found'],
  ['emojis alone', '❤️❤️', '<img alt=":heart:"><img alt=":heart:">', 'unknown'],
  ['an address under its title', 'See https://a.test/b', 'See <a href="https://a.test/b">The news</a>', 'unknown'],
  ['a numbered list', '1. Buy\n2. Wait', '<ol><li>Buy</li><li>Wait</li></ol>', 'unknown'],
])(
  'a comment whose answer got lost is found in a long thread, or nobody knows: %s',
  async (_what, content, html, found) => {
    const thread = openThread(html);
    const { result } = await renderHook(() => useCreateCommentMutation(thread), { wrapper });
    await noteNewestId(getCommentPlace(thread));
    const created = await act(() =>
      result.current.mutateAsync(content).then(
        (comment) => (comment?.id === newest - 1 ? 'found' : comment),
        (failure) => (failure instanceof UnknownOutcome ? 'unknown' : failure),
      ),
    );
    expect(created).toBe(found);
  },
);

test('whoever is told to look for a comment sees it below the first page of a long thread', async () => {
  const thread = openThread('Thanks');
  const useThread = () => {
    const pages = useCommentsQuery(thread).data?.pages;
    return { texts: pages?.flat().map(({ html }) => html), create: useCreateCommentMutation(thread) };
  };
  const { result } = await renderHook(useThread, { wrapper });
  await waitFor(() => expect(result.current.texts).toHaveLength(2));
  await act(() => expect(result.current.create.mutateAsync('Thanks')).rejects.toThrow(UnknownOutcome));
  const shown = ['', '', '<p>Thanks</p>'];
  await waitFor(() => expect(result.current.texts).toEqual(shown));
  await act(() => queryClient.refetchQueries());
  expect(result.current.texts).toEqual(shown);
});

test('a comment that is published while a long thread is renewed stays below it', async () => {
  const thread = openThread('Thanks');
  const useThread = () => ({ list: useCommentsQuery(thread), create: useCreateCommentMutation(thread) });
  const { result } = await renderHook(useThread, { wrapper });
  const getCount = () => result.current.list.data?.pages.flat().length;
  await waitFor(() => expect(getCount()).toBe(2));
  await noteNewestId(getCommentPlace(thread));

  const late = Promise.withResolvers<never>();
  const answer = await jest.mocked(Get)({ url: '/comments', query: { page: 1 } }).promise;
  jest.mocked(Get).mockReturnValueOnce({ promise: late.promise } as unknown as ReturnType<typeof Get>);
  const renewal = result.current.list.refetch();
  await act(() => result.current.create.mutateAsync('Thanks'));
  late.resolve(answer as never);
  await act(() => renewal);
  expect(getCount()).toBe(3);
});

test('whoever signs in while they read comments goes on with them until they are renewed', async () => {
  const thread = openThread('Thanks');
  const { result } = await renderHook(() => useCommentsQuery(thread).data?.pages.flat(), { wrapper });
  await waitFor(() => expect(result.current).toHaveLength(2));
  jest.mocked(Get).mockReturnValue({ promise: new Promise(() => {}) } as ReturnType<typeof Get>);
  await act(async () => persistAuthTokenPayload({ access_token: 'access', refresh_token: 'refresh' }));
  expect(queryClient.isFetching()).toBe(1);
  expect(result.current).toHaveLength(2);
});
