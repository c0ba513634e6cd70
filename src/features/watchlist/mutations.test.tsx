import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';
import { accountBaseURL } from '@/data/requests/addresses';
import { Post } from '@/data/requests/http';
import { configureRequestQueue } from '@/data/requests/queue';
import { persistAuthTokenPayload } from '@/data/session/tokens';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';

import {
  useAddCoinsToDefaultWatchlistMutation,
  useCreateWatchlistMutation,
  useToggleWatchlistLikeMutation,
  useUpdateWatchlistOrderMutation,
} from './mutations';
import { useDefaultWatchlist, useWatchlistCollectionInfiniteQuery } from './queries';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

const path = '/app/api/v1/watchlist';

beforeAll(async () => {
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  await startBackend();
  const body = { user: { id: 'sara', name: 'sara' } };
  persistAuthTokenPayload((await Post({ url: '/google-login', customBaseUrl: accountBaseURL, body }).promise).data);
});
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <LanguageProvider>{children}</LanguageProvider>
  </QueryClientProvider>
);

test('a like shows at once, and goes again when the server does not take it', async () => {
  const { result } = await renderHook(
    () => ({ like: useToggleWatchlistLikeMutation(), lists: useWatchlistCollectionInfiniteQuery({}).watchlists }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.lists.length).toBeGreaterThan(0));
  const { id, like_count: count } = result.current.lists[0]!;
  await switchBackend('answers', { method: 'POST', path: `${path}/${id}/like`, status: 500, delay: 300 });
  await act(() => result.current.like.mutate({ watchlistId: id, liked: true }));
  await waitFor(() => expect(result.current.lists[0]).toMatchObject({ user_liked: true, like_count: count + 1 }));
  await waitFor(() => expect(result.current.lists[0]).toMatchObject({ user_liked: false, like_count: count }));
});

test('a saved order stays when a reply on its way has the former one', async () => {
  const { result } = await renderHook(
    () => ({
      add: useAddCoinsToDefaultWatchlistMutation(),
      order: useUpdateWatchlistOrderMutation(),
      standard: useDefaultWatchlist(),
    }),
    { wrapper },
  );
  await act(() => result.current.add.mutateAsync({ assets: [1, 2] }));
  await waitFor(() => expect(result.current.standard.data?.data?.coins).toHaveLength(2));
  const former = result.current.standard.data?.data;
  const query = { is_default: 'true' };
  await switchBackend('answers', { method: 'GET', path, query, body: { status: 'success', data: former }, delay: 300 });
  await act(async () => {
    void result.current.standard.refetch();
    await result.current.order.mutateAsync({ watchlistId: former!.watchlist_id, assets: [2, 1] });
  });
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(result.current.standard.data?.data?.coins.map(({ id }) => id)).toEqual([2, 1]);
});

test('a list whose creation is answered with nothing is found by its name', async () => {
  const { result } = await renderHook(() => useCreateWatchlistMutation(), { wrapper });
  await act(() => result.current.mutateAsync({ name: 'Coins' }));
  await switchBackend('answers', { method: 'POST', path, status: 204 });
  await act(async () => {
    expect(await result.current.mutateAsync({ name: 'Coins ' })).toMatchObject({ name: 'Coins' });
  });
});
