import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn, signInWithRecords } from '@/data/testing/signIn';

import {
  useNotificationItems,
  useNotifications,
  useReadNotification,
  useSetNotificationPreferences,
  useUnreadNotifications,
} from './queries';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

const path = '/app/api/v1';

beforeAll(async () => {
  await startBackend();
  await signIn();
});
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test.each([
  ['follow', { delay: 500 }, 'Bitcoin'],
  ['may fail', { status: 500 }, undefined],
])('price alerts wait for no names of coins: they %s', async (_how, answer, name) => {
  const alert = { id: 7, title: 'BTC', type: 'price_alert', payload: { asset_id: 1 } };
  const body = { status: 'success', data: [alert], meta: { count: 1 } };
  await switchBackend('answers', { method: 'GET', path: `${path}/notifications`, body });
  await switchBackend('answers', { method: 'GET', path: `${path}/coins/mapped`, ...answer });
  const { result, unmount } = await renderHook(
    () => useNotificationItems(useNotifications('all', true).data?.pages ?? []),
    { wrapper },
  );
  await waitFor(() => expect(result.current).toMatchObject([{ id: 7, asset: undefined }]));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(result.current[0]?.asset?.name).toBe(name);
  await unmount();
});

test('a setting is saved although the first answer gets lost', async () => {
  const { result, unmount } = await renderHook(() => useSetNotificationPreferences('7'), { wrapper });
  await switchBackend('answers', { method: 'PATCH', path: `${path}/notifications/preferences`, cut: 'after' });
  await act(async () => expect(await result.current.mutateAsync({ hubApp: false })).toMatchObject({ hubApp: false }));
  await unmount();
});

test('what has been read is shown as read although no answer says so', async () => {
  await signInWithRecords();
  const useInbox = () => ({ unread: useUnreadNotifications(true).data, read: useReadNotification() });
  const { result, unmount } = await renderHook(useInbox, { wrapper });
  await waitFor(() => expect(result.current.unread).toBeGreaterThan(0));
  const answer = { method: 'PATCH', path: `${path}/notifications/read-all`, times: 2, cut: 'after' };
  await switchBackend('answers', answer);
  await act(() => expect(result.current.read.mutateAsync(undefined)).rejects.toBeTruthy());
  await waitFor(() => expect(result.current.unread).toBe(0));
  await unmount();
});
