import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';

import { useArticleDetailQuery } from './articles/queries';
import { useBreaknewsDetailQuery } from './breaking/queries';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(startBackend);
afterAll(stopBackend);

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('whoever signs in while they read keeps the text, also when it cannot be renewed', async () => {
  const drawn: boolean[] = [];
  const useTexts = () => {
    const article = useArticleDetailQuery(5400);
    const news = useBreaknewsDetailQuery({ idOrSlug: 31000, enabled: true });
    drawn.push(Boolean(article.data && news.data));
    return [article.isError, news.isError];
  };
  const { result, unmount } = await renderHook(useTexts, { wrapper });
  await waitFor(() => expect(drawn.at(-1)).toBe(true));
  drawn.length = 0;
  for (const path of ['articles/5400', 'breaknews/31000']) {
    await switchBackend('answers', { method: 'GET', path: `/app/api/v1/${path}`, times: 2, status: 500 });
  }
  await act(() => signIn());
  await waitFor(() => expect(result.current).toEqual([true, true]), { timeout: 5000 });
  expect(drawn).not.toContain(false);
  await unmount();
});
