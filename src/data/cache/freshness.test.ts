import { InfiniteQueryObserver, type Query, QueryObserver } from '@tanstack/react-query';

import { getNextTry, keepFor, STALE } from './freshness';
import { queryClient } from './queryClient';

const kept = { queryKey: ['page'], ...keepFor(STALE.MINUTES.THIRTY) };
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

afterEach(() => queryClient.clear());

test('what is marked as changed while its page is closed is asked for when it opens, until that succeeds', async () => {
  const queryFn = jest.fn(() => Promise.resolve('answer'));
  const open = async () => {
    const close = new QueryObserver(queryClient, { ...kept, queryFn }).subscribe(() => {});
    await settle();
    close();
  };
  await open();
  await open();
  expect(queryFn).toHaveBeenCalledTimes(1);
  await queryClient.invalidateQueries({ queryKey: ['page'] });
  queryFn.mockRejectedValueOnce(new Error('No network'));
  await open();
  await open();
  await open();
  expect(queryFn).toHaveBeenCalledTimes(3);
});

test('a closed list asks for its first page only, and for none because its next one has failed', async () => {
  const queryFn = jest.fn(({ pageParam }: { pageParam: number }) => Promise.resolve(pageParam));
  const options = { ...kept, queryFn, initialPageParam: 1, getNextPageParam: (last: number) => last + 1 };
  const open = async (read?: (list: { fetchNextPage: () => Promise<unknown> }) => Promise<unknown>) => {
    const list = new InfiniteQueryObserver(queryClient, options);
    const close = list.subscribe(() => {});
    await settle();
    await read?.(list);
    close();
    return queryFn.mock.calls.length;
  };
  await open(async (list) => {
    await list.fetchNextPage();
    queryFn.mockRejectedValueOnce(new Error('No network'));
    await list.fetchNextPage();
  });
  expect(await open()).toBe(3);
  await open((list) => list.fetchNextPage());
  await queryClient.invalidateQueries({ queryKey: ['page'] });
  expect(await open()).toBe(5);
});

test('a list whose next page has failed grows old like any other', async () => {
  const queryFn = jest.fn(({ pageParam }: { pageParam: number }) => Promise.resolve(pageParam));
  const options = { ...kept, queryFn, initialPageParam: 1, getNextPageParam: (last: number) => last + 1 };
  const list = new InfiniteQueryObserver(queryClient, options);
  const close = list.subscribe(() => {});
  await settle();
  queryFn.mockRejectedValueOnce(new Error('No network'));
  await list.fetchNextPage();
  expect(list.getCurrentResult()).toMatchObject({ isFetchNextPageError: true, isStale: false });
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + STALE.HOURS.ONE);
  list.setOptions(options);
  expect(list.getCurrentResult().isStale).toBe(true);
  jest.restoreAllMocks();
  close();
});

const now = Date.UTC(2027, 0, 1);
const failed = {
  data: 'old',
  isInvalidated: true,
  fetchFailureReason: { status: 0 },
  errorUpdatedAt: now,
  fetchFailureCount: 1,
};

test.each<[string, object, number | undefined]>([
  ['has just failed', {}, 3000],
  ['is of a server in trouble', { fetchFailureReason: { status: 503 } }, 3000],
  ['has failed for ten seconds', { errorUpdatedAt: now - 10_000 }, 10_000],
  ['has failed for hours', { errorUpdatedAt: 0 }, 30_000],
  ['has failed for hours at its third page', { errorUpdatedAt: 0, fetchFailureCount: 3 }, 90_000],
  ['has failed before the clock was set back', { errorUpdatedAt: now + 3_600_000 }, 30_000],
  ['was refused', { fetchFailureReason: { status: 404 } }, undefined],
  ['was never there', { data: undefined }, 3000],
  ['lacks its next page only', { isInvalidated: false }, undefined],
])('what %s is asked for again in time', (_what, state, pause) => {
  jest.spyOn(Date, 'now').mockReturnValue(now);
  expect(getNextTry({ state: { ...failed, ...state } } as unknown as Query)).toBe(pause);
  jest.restoreAllMocks();
});
