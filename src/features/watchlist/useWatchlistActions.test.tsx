import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { queryClient } from '@/data/cache/queryClient';
import { getWatchlistCoinIds } from '@/data/coins/watchedCoins';
import { configureRequestQueue } from '@/data/requests/queue';
import { logOutFunction } from '@/data/session/logout';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';
import { navigate } from '@/ui/navigation/navigation';

import { apiAddCoins, apiAddCoinsToDefault, apiCreateWatchlist, apiGetWatchlistDetail } from './api';
import type { WatchListModel } from './models';
import { getDefaultWatchlistQueryOptions } from './queries';
import { useWatchlistActions } from './useWatchlistActions';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);
jest.mock('@/ui/navigation/navigation', () => ({ navigate: jest.fn() }));
const mockNavigation = { navigate: jest.fn(), isFocused: () => true };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

beforeAll(async () => {
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  await startBackend();
});
afterAll(stopBackend);
afterEach(async () => {
  await logOutFunction();
  await switchBackend('reset');
  queryClient.clear();
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <LanguageProvider>{children}</LanguageProvider>
  </QueryClientProvider>
);

const { queryKey } = getDefaultWatchlistQueryOptions();
const getBookmarks = () => [...getWatchlistCoinIds(queryClient.getQueryData(queryKey)?.data)];

const openActions = async (listOnScreen?: WatchListModel) => {
  const { result } = await renderHook(() => useWatchlistActions(listOnScreen), { wrapper });
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  const confirm = async (coin: { id: number | string }) => {
    await act(() => result.current.handleOpenModal(coin));
    const { bookmarked } = result.current.showBookmarkModal ?? {};
    let success: boolean | undefined;
    await act(async () => {
      ({ success } = await result.current.handleBookmarkModal());
    });
    return { bookmarked, success };
  };
  return { result, confirm };
};

test('the first bookmark makes the list, the next ones change it', async () => {
  await signIn();
  const { confirm } = await openActions();
  expect(queryClient.getQueryData(queryKey)).toEqual({ data: null, status: 'success' });

  expect(await confirm({ id: '1' })).toEqual({ bookmarked: false, success: true });
  expect(await confirm({ id: 2 })).toEqual({ bookmarked: false, success: true });
  expect(getBookmarks()).toEqual([1, 2]);
  expect(await confirm({ id: 1 })).toEqual({ bookmarked: true, success: true });
  expect(getBookmarks()).toEqual([2]);
  expect(JSON.parse(storage.get('cached_default_watchlist') ?? '').data.coins).toHaveLength(1);
});

test('a change that is answered with nothing is done all the same', async () => {
  await signIn();
  const { confirm } = await openActions();
  await confirm({ id: 1 });
  const id = queryClient.getQueryData(queryKey)?.data?.watchlist_id;
  const path = `/app/api/v1/watchlist/${id}/add-coin`;
  await switchBackend('answers', { method: 'POST', path, status: 204 });
  expect(await confirm({ id: 2 })).toEqual({ bookmarked: false, success: true });
});

test('on the page of another list its own coins are removed', async () => {
  await signIn();
  await apiAddCoinsToDefault({ assets: [1, 2] });
  const { id: watchlistId } = (await apiCreateWatchlist({ name: 'Day trades' }))!;
  const list = (await apiAddCoins({ watchlistId, assets: [2] }))!;
  const { confirm } = await openActions(list);
  expect(await confirm({ id: 2 })).toEqual({ bookmarked: true, success: true });
  expect((await apiGetWatchlistDetail({ watchlistId })).data?.coins).toEqual([]);
  expect(getBookmarks()).toEqual([1, 2]);
});

test('without a list there is nothing to remove', async () => {
  await signIn();
  const { result } = await openActions();
  await act(async () => {
    expect(await result.current.handleSwipeAction({ id: 1 }, 'remove_watchlist')).toEqual({ success: false });
  });
  expect(getBookmarks()).toEqual([]);
});

test('a sheet that opens while the former one closes stays', async () => {
  const { result } = await openActions();
  jest.useFakeTimers();
  await act(() => result.current.handleOpenModal({ id: 1 }));
  await act(() => result.current.closeBookmarkModal());
  await act(() => result.current.handleOpenModal({ id: 2 }));
  await act(() => jest.advanceTimersByTime(1000));
  expect(result.current.showBookmarkModal).toMatchObject({ show: true, coin: { id: 2 } });
  jest.useRealTimers();
});

test('an answer that comes late closes no sheet of another coin', async () => {
  await signIn();
  const { result, confirm } = await openActions();
  await confirm({ id: 1 });
  await act(() => result.current.handleOpenModal({ id: 2 }));
  await act(async () => {
    const answer = result.current.handleBookmarkModal();
    result.current.handleOpenModal({ id: 3 });
    expect(await answer).toMatchObject({ success: true });
  });
  expect(result.current.showBookmarkModal).toMatchObject({ show: true, coin: { id: 3 } });
});

test('a bookmark with a sign-in that has ended leads to a new one', async () => {
  await signIn();
  const { result } = await openActions();
  await switchBackend('expire', { refresh: true });
  await act(() => result.current.handleOpenModal({ id: 1 }));
  await act(async () => {
    expect(await result.current.handleBookmarkModal()).toEqual({ success: false, authRequired: true });
  });
  expect(result.current.showBookmarkModal?.show).toBe(false);
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('Login'));
});

test('who is signed out is led to the sign-in', async () => {
  const { result } = await openActions();
  await act(async () => {
    expect(await result.current.handleSwipeAction({ id: 1 }, 'alarm')).toEqual({ success: false, authRequired: true });
  });
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('Login'));
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
});
