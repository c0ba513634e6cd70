import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { configureRequestQueue } from '@/data/requests/queue';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';

import { apiClaimLoyaltyCheckIn, apiClaimLoyaltyReward, apiClaimLoyaltyTask } from './api';
import { readReward, readTask } from './models';
import {
  useClaimLoyaltyCheckInMutation,
  useClaimLoyaltyRewardMutation,
  useClaimLoyaltyTaskMutation,
} from './mutations';
import { useLoyaltyReward, useLoyaltyRewardsQuery, useLoyaltyTasksQuery, useLoyaltyUserQuery } from './queries';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

const path = '/app/api/v1/loyalty';
const TASK = readTask({ id: 1, points: 20 })!;
const BOOK = readReward({ id: 4 })!;

beforeAll(async () => {
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  await startBackend();
});
beforeEach(async () => {
  await switchBackend('reset');
  await signIn();
  // three days in a row open the first task
  await switchBackend('days', { pass: -3 });
  for (let day = 0; day < 3; day++) {
    // oxlint-disable-next-line no-await-in-loop
    await apiClaimLoyaltyCheckIn();
    // oxlint-disable-next-line no-await-in-loop
    await switchBackend('days', { pass: 1 });
  }
});
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const openPages = async () => {
  const { result, unmount } = await renderHook(
    () => ({
      account: useLoyaltyUserQuery(),
      tasks: useLoyaltyTasksQuery(),
      rewards: useLoyaltyRewardsQuery(),
      reward: useLoyaltyReward(BOOK),
      checkIn: useClaimLoyaltyCheckInMutation(),
      claim: useClaimLoyaltyTaskMutation(),
      purchase: useClaimLoyaltyRewardMutation(),
    }),
    { wrapper },
  );
  await waitFor(() => {
    const { account, tasks, rewards } = result.current;
    expect([account, tasks, rewards].every(({ isSuccess }) => isSuccess)).toBe(true);
  });
  await act(() => switchBackend('answers', { method: 'GET', path: `${path}/rewards`, delay: 1000 }));
  return { pages: result, leave: unmount };
};
type Pages = Awaited<ReturnType<typeof openPages>>['pages']['current'];

const claims = {
  'add-check-in': {
    send: apiClaimLoyaltyCheckIn,
    press: ({ checkIn }: Pages) => checkIn.mutateAsync(),
    isShown: ({ account }: Pages) => account.data?.points === 20,
  },
  'add-task-transaction': {
    send: () => apiClaimLoyaltyTask(TASK.id),
    press: ({ claim }: Pages) => claim.mutateAsync(TASK),
    isShown: ({ tasks }: Pages) => tasks.data?.find(({ id }) => id === TASK.id)?.claimed_by_user,
  },
  'add-reward-transaction': {
    send: () => apiClaimLoyaltyReward(BOOK.id),
    press: ({ purchase }: Pages) => purchase.mutateAsync(BOOK.id),
    isShown: ({ reward }: Pages) => reward.reward.code !== '',
  },
};

describe.each(Object.entries(claims))('%s', (name, { send, press, isShown }) => {
  it('is over when its outcome is shown, however slow a list is', async () => {
    const { pages, leave } = await openPages();
    await act(() => press(pages.current));
    expect(isShown(pages.current)).toBe(true);
    expect(pages.current.rewards.isFetching).toBe(true);
    await leave();
  });

  it('is so too when the server has done it and the reply is lost', async () => {
    const { pages, leave } = await openPages();
    await act(async () => {
      await send();
      await switchBackend('answers', { method: 'POST', path: `${path}/${name}`, cut: 'before' });
      await press(pages.current);
    });
    expect(isShown(pages.current)).toBe(true);
    expect(pages.current.rewards.isFetching).toBe(true);
    await leave();
  });

  it('fails when the server refuses it or never heard of it', async () => {
    const { pages, leave } = await openPages();
    await act(async () => {
      await switchBackend('answers', { method: 'POST', path: `${path}/${name}`, status: 422 });
      await expect(press(pages.current)).rejects.toMatchObject({ status: 422 });
      await switchBackend('answers', { method: 'POST', path: `${path}/${name}`, cut: 'before' });
      await expect(press(pages.current)).rejects.toMatchObject({ status: 0 });
    });
    expect(isShown(pages.current)).toBe(false);
    await leave();
  });
});
