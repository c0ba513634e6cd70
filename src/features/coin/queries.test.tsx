import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { Get, Post } from '@/data/requests/http';

import { apiGetCoinDetail, apiGetCoinVotes, apiGetCoinWarnings } from './api';
import { getCoinVotesQueryOptions, useRegisterCoinVoteMutation } from './queries';

jest.mock('@/data/requests/http', () => ({ Get: jest.fn(), Post: jest.fn() }));

const answer = (request: unknown, reply: object) =>
  (request as jest.Mock).mockReturnValue({ promise: Promise.resolve(reply) });

afterEach(() => queryClient.clear());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const key = { coinId: 1, ownerId: 9 };
const { queryKey } = getCoinVotesQueryOptions(key);
const before = { bearish: 3, bullish: 1, user_voted: false };

test.each([
  [
    'the new counts',
    { status: 'success', data: { bearish: 3, bullish: 2 } },
    { ...before, bullish: 2, user_voted: true },
  ],
  // a reply without data arrives whole
  ['no counts', { status: 'success', data: { status: 'success' } }, { ...before, user_voted: true }],
  ['a refusal', { status: 'error', data: { bearish: 0, bullish: 0 } }, before],
])('a vote that is answered with %s', async (_what, reply, votes) => {
  queryClient.setQueryData(queryKey, before);
  answer(Post, reply);
  const { result } = await renderHook(() => useRegisterCoinVoteMutation(), { wrapper });
  await act(() => result.current.mutate({ ...key, isBullish: true }));
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(Post).toHaveBeenLastCalledWith({ url: '/market/votes', body: { coin_id: '1', is_bullish: true } });
  expect(queryClient.getQueryData(queryKey)).toEqual(votes);
});

test.each([
  ['has arrived', true, 'success'],
  ['has not', false, 'error'],
])('a vote whose answer got lost has succeeded when it %s', async (_case, hasArrived, status) => {
  queryClient.setQueryData(queryKey, before);
  (Post as jest.Mock).mockReturnValue({ promise: Promise.reject({ status: 0, message: '' }) });
  answer(Get, { data: { bearish: 3, bullish: 2, user_voted: hasArrived } });
  const { result } = await renderHook(() => useRegisterCoinVoteMutation(), { wrapper });
  await act(() => result.current.mutate({ ...key, isBullish: true }));
  await waitFor(() => expect(result.current.status).toBe(status));
  expect(queryClient.getQueryData(queryKey)).toMatchObject({ user_voted: hasArrived });
});

test('votes without counts are unknown, not even', async () => {
  answer(Get, { data: { status: 'success', data: null } });
  expect(await apiGetCoinVotes(key)).toBeNull();
});

test('a slug from a link stays one segment of the path', async () => {
  answer(Get, { data: [] });
  await Promise.all([apiGetCoinDetail('../user?x=1'), apiGetCoinWarnings('a/b')]);
  expect(
    jest
      .mocked(Get)
      .mock.calls.slice(-2)
      .map(([{ url }]) => url),
  ).toEqual(['/market/..%2Fuser%3Fx%3D1', '/market/a%2Fb/coin/notif']);
});
