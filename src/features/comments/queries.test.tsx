import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { queryClient } from '@/data/cache/queryClient';
import { Get, Post } from '@/data/requests/http';

import { useCreateCommentMutation } from './queries';

notifyManager.setScheduler(queueMicrotask);
jest.mock('@/data/requests/http');
afterEach(() => queryClient.clear());

test('a comment whose answer got lost is found at the end of a long thread', async () => {
  const written = { id: 4, cooked: '<p>Thanks!</p>', yours: true };
  const pages = [
    [{ id: 1 }, { id: 2 }],
    [{ id: 3 }, written],
  ];
  jest.mocked(Get).mockImplementation(({ query }) => {
    const data = pages[Number(query?.page) - 1];
    return { promise: Promise.resolve({ data, meta: { count: 4 } }) } as ReturnType<typeof Get>;
  });
  jest
    .mocked(Post)
    .mockImplementation(
      () => ({ promise: Promise.reject({ status: 0, message: '' }) }) as unknown as ReturnType<typeof Post>,
    );
  const { result } = await renderHook(useCreateCommentMutation, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  const thread = { type: 'ideas', entityOrTopicId: 7 };
  const created = await act(() => result.current.mutateAsync({ thread, content: 'Thanks!' }));
  expect(created).toMatchObject({ id: 4 });
});
