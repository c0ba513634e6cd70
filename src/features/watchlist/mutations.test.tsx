import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';
import type { Numeric } from '@/data/coins/numeric';
import { UnknownOutcome } from '@/data/publishing/lostAnswer';
import { configureRequestQueue } from '@/data/requests/queue';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';

import { apiCreateWatchlist } from './api';
import {
  changeWatchlistLike,
  useAddCoinsToDefaultWatchlistMutation,
  useCreateWatchlistMutation,
  useRemoveCoinsFromWatchlistMutation,
  useUpdateWatchlistOrderMutation,
} from './mutations';
import { useDefaultWatchlist, usePublicWatchlistQuery, useWatchlistCollectionInfiniteQuery } from './queries';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

const path = '/app/api/v1/watchlist';

beforeAll(async () => {
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  await startBackend();
  await signIn();
});
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <LanguageProvider>{children}</LanguageProvider>
  </QueryClientProvider>
);

test('a like shows at once in every list, and goes again when the server does not take it', async () => {
  const { result } = await renderHook(
    () => {
      const { watchlists } = useWatchlistCollectionInfiniteQuery({});
      return [watchlists[0], usePublicWatchlistQuery(watchlists[0]?.id ?? '').data?.data];
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current).toEqual([expect.anything(), expect.anything()]));
  const { id, like_count: count } = result.current[0] as { id: number; like_count: number };
  await switchBackend('answers', { method: 'POST', path: `${path}/${id}/like`, status: 500, delay: 300 });
  const expectBoth = (list: object) =>
    waitFor(() => expect(result.current).toEqual([expect.objectContaining(list), expect.objectContaining(list)]));
  await act(async () => void changeWatchlistLike({ id: String(id), former: false, value: true }).catch(() => {}));
  await expectBoth({ user_liked: true, like_count: count + 1 });
  await expectBoth({ user_liked: false, like_count: count });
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

test('a coin that is removed while an order is on its way does not bring the former order back', async () => {
  const { result } = await renderHook(
    () => ({
      add: useAddCoinsToDefaultWatchlistMutation(),
      remove: useRemoveCoinsFromWatchlistMutation(),
      order: useUpdateWatchlistOrderMutation(),
      standard: useDefaultWatchlist(),
    }),
    { wrapper },
  );
  await act(() => result.current.add.mutateAsync({ assets: [1, 2, 5] }));
  await waitFor(() => expect(result.current.standard.data?.data?.coins).toHaveLength(3));
  const { watchlist_id: watchlistId } = result.current.standard.data!.data!;
  await switchBackend('answers', { method: 'PATCH', path: `${path}/${watchlistId}/items/order`, delay: 500 });
  await act(async () => {
    const ordered = result.current.order.mutateAsync({ watchlistId, assets: [5, 2, 1] });
    await result.current.remove.mutateAsync({ watchlistId, assets: [2] });
    await ordered;
  });
  expect(result.current.standard.data?.data?.coins.map(({ id }) => id)).toEqual([5, 1]);
});

test('an order that the server refuses does not stay', async () => {
  const { result } = await renderHook(
    () => ({
      add: useAddCoinsToDefaultWatchlistMutation(),
      order: useUpdateWatchlistOrderMutation(),
      standard: useDefaultWatchlist(),
    }),
    { wrapper },
  );
  const list = await act(() => result.current.add.mutateAsync({ assets: [1, 2] }));
  const getShown = () => result.current.standard.data?.data?.coins.map(({ id }) => id);
  const held = list!.coins.map(({ id }) => id);
  await waitFor(() => expect(getShown()).toEqual(held));
  const { watchlist_id: watchlistId } = list!;
  await switchBackend('answers', { method: 'PATCH', path: `${path}/${watchlistId}/items/order`, status: 422 });
  await act(() => result.current.order.mutateAsync({ watchlistId, assets: held.toReversed() }).catch(() => {}));
  await waitFor(() => expect(getShown()).toEqual(held));
});

test('a bookmark gets through although its answer is lost', async () => {
  const { result } = await renderHook(useAddCoinsToDefaultWatchlistMutation, { wrapper });
  await switchBackend('answers', { method: 'POST', path: `${path}/default-list/add-coins`, cut: 'after' });
  const list = await act(() => result.current.mutateAsync({ assets: [11] }));
  expect(list?.coins.filter(({ id }) => id === 11)).toHaveLength(1);
});

test('a server in trouble is asked whether it has made the change', async () => {
  const { result } = await renderHook(
    () => ({ add: useAddCoinsToDefaultWatchlistMutation(), remove: useRemoveCoinsFromWatchlistMutation() }),
    { wrapper },
  );
  const list = await act(() => result.current.add.mutateAsync({ assets: [11] }));
  const watchlistId = list!.watchlist_id;
  await switchBackend('answers', {
    method: 'DELETE',
    path: `${path}/${watchlistId}/remove-coin`,
    times: 2,
    status: 502,
  });
  await act(async () => {
    await expect(result.current.remove.mutateAsync({ watchlistId, assets: [11] })).rejects.toMatchObject({
      status: 502,
    });
    expect(await result.current.remove.mutateAsync({ watchlistId, assets: [987] })).toMatchObject({
      watchlist_id: watchlistId,
    });
  });
});

test('a list whose creation is answered with nothing is found by its name', async () => {
  const { result } = await renderHook(() => useCreateWatchlistMutation(), { wrapper });
  await act(() => result.current.mutateAsync({ name: 'Coins' }));
  await switchBackend('answers', { method: 'POST', path, status: 204 });
  await act(async () => {
    expect(await result.current.mutateAsync({ name: 'Coins ' })).toMatchObject({ name: 'Coins' });
  });
});

test('a list whose answer got lost is made once, and one that was there before is not taken for it', async () => {
  const { result } = await renderHook(() => useCreateWatchlistMutation(), { wrapper });
  const old = await act(() => result.current.mutateAsync({ name: 'Old' }));
  const known = [old!.id];
  const lose = async (name: string, whatIsKnown?: Numeric[]) => {
    await switchBackend('answers', { method: 'POST', path, status: 503 });
    return act(() => result.current.mutateAsync({ name, known: whatIsKnown }).catch((failure: unknown) => failure));
  };
  expect(await lose('Old', known)).toMatchObject({ status: 503 });
  expect(await lose('Old')).toBeInstanceOf(UnknownOutcome);
  expect(await lose('New', known)).toMatchObject({ status: 503 });
  // what the lost request has done
  const arrived = await apiCreateWatchlist({ name: 'New' });
  expect(await act(() => result.current.mutateAsync({ name: 'New', known }))).toEqual(arrived);
});
