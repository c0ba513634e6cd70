/*
 * Checks, for one page after another, that a mark such as a follow, a like or a reaction changes
 * the cached record before the backend has answered. Each entry of `pages` runs a page's real
 * query against a local backend and returns the record it found with a function that toggles its
 * mark. The single test at the end waits for the record, presses, and compares it before and after
 * the answer. It also caches lookalike records, which the change must not touch.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';
import { configureRequestQueue } from '@/data/requests/queue';
import { startBackend, stopBackend } from '@/data/testing/localBackend';
import { signInWithRecords } from '@/data/testing/signIn';
import { changeAlarmStatus } from '@/features/alarms/mutations';
import { useAlarmListQuery } from '@/features/alarms/queries';
import { changeReaction as changeMessageReaction } from '@/features/chat/messages/changeReaction';
import { useChatMessagesQuery } from '@/features/chat/messages/queries';
import { changeHeart, useCommentsQuery } from '@/features/comments/queries';
import { useHotTrendsQuery } from '@/features/hub/feeds/queries';
import { changeFollow } from '@/features/hub/following/useFollow';
import { useIdeaTopicsQuery } from '@/features/hub/ideas/queries';
import { useArticlesQuery } from '@/features/news/articles/queries';
import { useBreaknewsQuery, useHomeBreaknewsQuery } from '@/features/news/breaking/queries';
import { changeReaction } from '@/features/news/changeReaction';
import type { VotedRecord } from '@/features/news/reactions';
import { usePublicProfileQuery } from '@/features/people/profiles/queries';
import { changeWatchlistLike } from '@/features/watchlist/mutations';
import { usePublicWatchlistQuery, useWatchlistCollectionInfiniteQuery } from '@/features/watchlist/queries';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
// The app's settings are replaced by those of the local backend, so that requests go there.
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

/** A record as a page caches it, and how the user's mark is given to it. */
type Marked = { record?: object | null; press: () => Promise<unknown> };

const follow = (person?: { username: string; isFollowed?: boolean }): Marked => ({
  record: person,
  // The assertions hold because the test presses only once the record is there. `former` and
  // `value` are always opposites, so the press works whatever state the backend starts with.
  press: () => changeFollow({ id: person!.username, former: !!person!.isFollowed, value: !person!.isFollowed }),
});
const react = (entry?: { ad?: object } | VotedRecord): Marked => {
  const record = entry as VotedRecord;
  const { reaction = null } = record ?? {};
  // A reaction that is already there is taken back with null; without one, 'like' is given. The
  // record itself serves as the id here.
  return { record, press: () => changeReaction({ id: record, former: reaction, value: reaction ? null : 'like' }) };
};
const like = (id?: string | number, list?: { user_liked: boolean } | null): Marked => ({
  record: list,
  press: () => changeWatchlistLike({ id: String(id), former: list!.user_liked, value: !list!.user_liked }),
});

/**
 * Each entry is used as a hook: it runs again on every render, and its record stays empty until
 * the query has data.
 */
const pages: Record<string, () => Marked> = {
  // Not every author can be followed, so the first one that can is taken.
  useFeed: () => follow(useHotTrendsQuery().data?.find(({ author }) => author?.canFollow)?.author),
  useIdeas: () => {
    const { ideas } = useIdeaTopicsQuery({ tag: '', isLoggedIn: true, enabled: true });
    return follow(ideas.find(({ author }) => author?.canFollow)?.author);
  },
  useProfile: () => follow(usePublicProfileQuery('mina_trades').data),
  // Rows can also be advertisements, which are passed over to reach a news item.
  useNews: () => react(useHomeBreaknewsQuery().rows.find(({ ad }) => !ad)),
  useCoinNews: () => react(useBreaknewsQuery({ coin: 1 }).rows.find(({ ad }) => !ad)),
  useArticles: () => react(useArticlesQuery().rows.find(({ ad }) => !ad)),
  useComments: () => {
    const thread = { type: 'ideas', entityOrTopicId: 7001 };
    // The user's own comments are passed over; the heart goes to the first comment by somebody
    // else.
    const comment = useCommentsQuery(thread).data?.pages[0]?.find(({ isOwn }) => !isOwn);
    const { id = 0, isLiked = false } = comment ?? {};
    return { record: comment, press: () => changeHeart({ id: { thread, id }, former: isLiked, value: !isLiked }) };
  },
  useWatchlists: () => {
    const [list] = useWatchlistCollectionInfiniteQuery({}).watchlists;
    return like(list?.id, list);
  },
  useWatchlist: () => like(300, usePublicWatchlistQuery(300).data?.data),
  useChat: () => {
    const [message] = useChatMessagesQuery(1).messages;
    // The zero only fills in until the messages have come; the test never presses before that.
    const id = { channelId: 1, messageId: message?.id ?? 0, emoji: 'sob' };
    return { record: message, press: () => changeMessageReaction({ id, former: false, value: true }) };
  },
  useAlarms: () => {
    const [alarm] = useAlarmListQuery(true).alarms;
    // The defaults serve the renders before the list has come. Afterwards the alarm's own status
    // decides the direction: 'enabled' becomes 'disabled', and anything else becomes 'enabled'.
    const { id = 0, status = 'enabled', metric = 'price', repetition = 0 } = alarm ?? {};
    const condition = { asset: 1, metric, baseValue: 1, targetValue: 2, repetition };
    const value = status === 'enabled' ? 'disabled' : 'enabled';
    return {
      record: alarm,
      press: () => changeAlarmStatus({ id: { id, condition, language: 'fa' }, former: status, value }),
    };
  },
};

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <LanguageProvider>{children}</LanguageProvider>
  </QueryClientProvider>
);

beforeAll(async () => {
  // Without a delay or a rate limit in the queue, the pages' requests need not wait for each
  // other.
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  await startBackend();
  await signInWithRecords();
});
afterAll(stopBackend);
// The cache is shared by all cases: a record left in it would reach the next page already marked.
afterEach(() => queryClient.clear());

test.each(Object.keys(pages))("the user's mark shows at once on the record, and on no other: %s", async (page) => {
  const { result, unmount } = await renderHook(pages[page]!, { wrapper });
  await waitFor(() => expect(result.current.record).toBeTruthy(), { timeout: 10_000 });
  // Taken before the press, this is the record to compare with, and its `press` knows the state
  // before the change.
  const { record, press } = result.current;
  // each shares with it the id and one field more
  const others = Object.entries(record!).map(([name, value]) => ({
    id: (record as { id?: unknown }).id,
    [name]: value,
  }));
  // A record { id: 5, isFollowed: false } gives [{ id: 5 }, { id: 5, isFollowed: false }]. A
  // change that finds its record by the id and one more field would hit one of these too.
  queryClient.setQueryData(['user', 'others'], others);

  const sent = press();
  // The request is not awaited yet: this only lets pending work run and be drawn, so the next line
  // sees the change made ahead of the answer.
  await act(async () => {});
  expect(result.current.record).not.toEqual(record);
  expect(queryClient.getQueryData(['user', 'others'])).toBe(others);
  await act(() => sent);
  // The mark must also outlast the answer: a rollback would bring the former record back.
  expect(result.current.record).not.toEqual(record);
  await unmount();
});
