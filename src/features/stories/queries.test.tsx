import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { queryClient } from '@/data/cache/queryClient';
import { UnknownOutcome } from '@/data/publishing/lostAnswer';

import { apiCreateStoryComment } from './api';
import { useCreateStoryCommentMutation } from './queries';

jest.mock('./api');
beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

test('whoever comments on a story learns at once that the answer got lost', async () => {
  jest.mocked(apiCreateStoryComment).mockRejectedValue({ status: 0, message: '' });
  const { result } = await renderHook(() => useCreateStoryCommentMutation('story'), {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  const told = jest.fn();
  await act(async () => {
    result.current.mutateAsync({ postId: 1, text: 'Very good' }).catch(told);
    await jest.advanceTimersByTimeAsync(1000);
  });
  expect(told).toHaveBeenCalledWith(expect.any(UnknownOutcome));
});
