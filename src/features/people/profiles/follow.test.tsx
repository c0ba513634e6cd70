import { type InfiniteData, notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { Post } from '@/data/requests/http';
import { type HubTopic, readHubTopic, useFollow } from '@/features/hub';

import { type PublicProfileData, readPublicProfile } from './models';

notifyManager.setScheduler(queueMicrotask);
jest.mock('@/data/requests/http');
const mockToast = jest.fn();
jest.mock('@/ui/toast/toast', () => ({ useToast: () => mockToast }));

const feed = QUERY_KEYS.public.trendsHot(true);
const profile = QUERY_KEYS.public.publicProfile('mina');
const getAuthors = () => {
  const list = queryClient.getQueryData<InfiniteData<{ rows: HubTopic[] }>>(feed);
  return list?.pages[0]?.rows.map(({ author }) => author?.isFollowed);
};
const getProfile = () => queryClient.getQueryData<PublicProfileData>(profile);

const answer = (promise: Promise<unknown>) =>
  jest.mocked(Post).mockReturnValueOnce({ promise } as ReturnType<typeof Post>);

test('cards and profiles agree on who is followed, whichever of them was pressed', async () => {
  const rows = ['mina', 'reza', 'mina'].map((username, id) =>
    readHubTopic({ id, user: { username, can_follow: true, is_followed: false } }),
  );
  queryClient.setQueryData(feed, { pages: [{ rows }], pageParams: [1] });
  const user_summary = { can_follow: true, is_followed: false, total_followers: 8 };
  queryClient.setQueryData(profile, readPublicProfile({ users: { username: 'mina' }, user_summary }));
  const { result, unmount } = await renderHook(() => useFollow(), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <LanguageProvider>{children}</LanguageProvider>
      </QueryClientProvider>
    ),
  });

  answer(Promise.resolve({}));
  await act(async () => result.current.mutate({ username: 'mina', isFollowed: true }));
  expect(getAuthors()).toEqual([true, false, true]);
  expect(getProfile()).toMatchObject({ isFollowed: true, followers: 9 });

  answer(Promise.reject({ status: 403, message: 'Not now' }));
  await act(async () => result.current.mutate({ username: 'mina', isFollowed: false }));
  expect(getAuthors()).toEqual([true, false, true]);
  expect(getProfile()).toMatchObject({ isFollowed: true, followers: 9 });
  expect(mockToast).toHaveBeenLastCalledWith({ type: 'fail', message: 'Not now' });
  await unmount();
  queryClient.clear();
});
