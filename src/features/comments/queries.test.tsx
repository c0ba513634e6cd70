import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { queryClient } from '@/data/cache/queryClient';
import { noteWhatIsThere } from '@/data/publishing/publishOnce';
import { Get, Post } from '@/data/requests/http';

import { getCommentPlace, useCreateCommentMutation } from './queries';

notifyManager.setScheduler(queueMicrotask);
jest.mock('@/data/requests/http');
afterEach(() => queryClient.clear());

test('a comment whose answer got lost is found at the end of a long thread', async () => {
  const thread = { type: 'ideas', entityOrTopicId: 7 };
  const comments: object[] = [{ id: 1 }, { id: 2 }, { id: 3 }];
  jest.mocked(Get).mockImplementation(({ query }) => {
    const start = 2 * (Number(query?.page) - 1);
    const reply = { data: comments.slice(start, start + 2), meta: { count: comments.length } };
    return { promise: Promise.resolve(reply) } as ReturnType<typeof Get>;
  });
  jest.mocked(Post).mockImplementation(() => {
    comments.push({ id: 4, cooked: '<p>1 &lt; 2, <b>thanks</b>!</p>', yours: true });
    return { promise: Promise.reject({ status: 0, message: '' }) } as unknown as ReturnType<typeof Post>;
  });
  const { result } = await renderHook(useCreateCommentMutation, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await noteWhatIsThere(getCommentPlace(thread));
  const created = await act(() => result.current.mutateAsync({ thread, content: '1 < 2, thanks!' }));
  expect(created).toMatchObject({ id: 4 });
});
