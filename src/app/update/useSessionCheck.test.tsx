/*
 * Runs the session check against requests that fail with given statuses and reads needsReset. A
 * 404 as the first answer asks for a reset; a 404 that follows a 503 does not.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { queryClient } from '@/data/cache/queryClient';
import { renewQuietly } from '@/data/cache/renewQuietly';
import { Get } from '@/data/requests/http';
import { changeOwner } from '@/data/session/owner';

import { useSessionCheck } from './useSessionCheck';

jest.mock('@/data/requests/http');
// Delivers query notifications as microtasks instead of through a timer, so the awaited act calls
// take in their renders.
notifyManager.setScheduler(queueMicrotask);

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test.each([
  ['that knows nobody', [404], true],
  ['in trouble that knows nobody for a moment', [503, 404], false],
])('a server %s', async (_which, answers, needsReset) => {
  [StorageKeys.ASYNC_ACCESS_TOKEN, StorageKeys.ASYNC_REFRESH_TOKEN].forEach((key) => void storage.set(key, 'token'));
  await changeOwner();
  // Each request takes the next status off the list, and the loop below ends once the list is
  // empty.
  jest.mocked(Get).mockImplementation(() => ({ promise: Promise.reject({ status: answers.shift() }) }) as never);
  const { result } = await renderHook(useSessionCheck, { wrapper });
  await act(async () => {});
  while (answers.length) await act(() => renewQuietly(['user']));
  expect(result.current.needsReset).toBe(needsReset);
  // Both cases share this client, so a cached result would otherwise carry over into the next one.
  queryClient.clear();
});
