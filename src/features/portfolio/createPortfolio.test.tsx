import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';

import { apiCreatePortfolio, apiGetPortfolioList } from './api';
import { useCreatePortfolioMutation } from './mutations';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(async () => {
  await startBackend();
  await signIn();
});
afterAll(stopBackend);
afterEach(() => queryClient.clear());

test('after a lost answer only a portfolio that was not there before counts as the new one', async () => {
  await apiCreatePortfolio('Savings');
  const known = (await apiGetPortfolioList()).map(({ id }) => id);
  const { result } = await renderHook(useCreatePortfolioMutation, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  const create = async () => {
    await switchBackend('answers', { method: 'POST', path: '/app/api/v1/portfolio', status: 503 });
    return act(() => result.current.mutateAsync({ name: 'Savings ', known }).catch(() => 'failed'));
  };
  expect(await create()).toBe('failed');
  // what the lost request has done
  const arrived = await apiCreatePortfolio('Savings');
  expect(await create()).toMatchObject({ id: arrived?.id });
});
