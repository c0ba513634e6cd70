import { type InfiniteData, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { type HubPage, readHubRows } from '../rows/models';
import { apiFollowTrendUser } from './api';
import { useFollowAuthor } from './useFollowAuthor';

jest.mock('./api');
const mockToast = jest.fn();
jest.mock('@/ui/toast/toast', () => ({ useToast: () => mockToast }));

const lists = [QUERY_KEYS.public.trendsHot, QUERY_KEYS.public.ideaTopics({ tag: 'bitcoin-btc', isLoggedIn: true })];

const post = (id: number, username: string) => ({ id, user: { username, can_follow: true, is_followed: false } });

const getFollowed = () =>
  lists.map((queryKey) => {
    const pages = queryClient.getQueryData<InfiniteData<HubPage>>(queryKey)?.pages ?? [];
    return pages.flatMap(({ rows }) => rows.flatMap(({ author }) => (author?.isFollowed ? author.username : [])));
  });

test('a failed follow takes back its own mark and nothing else', async () => {
  const rows = readHubRows([post(1, 'mina'), post(2, 'reza'), post(3, 'mina')]);
  for (const queryKey of lists) queryClient.setQueryData(queryKey, { pages: [{ rows }], pageParams: [1] });
  let refuse: (failure: unknown) => void = jest.fn();
  jest
    .mocked(apiFollowTrendUser)
    .mockImplementation(({ username }) =>
      username === 'reza'
        ? Promise.resolve({ status: 'success', data: {} })
        : new Promise((_done, fail) => (refuse = fail)),
    );
  const { result, unmount } = await renderHook(useFollowAuthor, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <LanguageProvider>{children}</LanguageProvider>
      </QueryClientProvider>
    ),
  });

  await act(async () => result.current({ username: 'mina', action: 'follow' }));
  expect(getFollowed()).toEqual([
    ['mina', 'mina'],
    ['mina', 'mina'],
  ]);
  await act(async () => result.current({ username: 'reza', action: 'follow' }));
  await act(async () => refuse({ status: 500, message: 'Not now' }));
  expect(getFollowed()).toEqual([['reza'], ['reza']]);
  expect(mockToast).toHaveBeenLastCalledWith({ type: 'fail', message: 'Not now' });
  await unmount();
  queryClient.clear();
});
