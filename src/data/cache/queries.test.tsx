import { NavigationContext } from '@react-navigation/native';
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, ReactNode } from 'react';
import { AppState } from 'react-native';

import { renewList } from '../publishing/renewList';
import { figures, keepFor, STALE } from './freshness';
import { keepGuestList } from './keepGuestList';
import type { PageReader } from './listInSight';
import { pagedQueryOptions } from './pagedQuery';
import { useInfiniteQuery, useQuery } from './queries';
import { queryClient } from './queryClient';
import { usePagedQuery } from './usePagedQuery';
import { useRefreshStaleQuery } from './useRefreshStaleQuery';

notifyManager.setScheduler(queueMicrotask);

const listeners = jest.spyOn(AppState, 'addEventListener').mock.calls;
const tell = (state: 'active' | 'background') =>
  listeners.forEach(([, listener]) => (listener as (next: string) => void)(state));

const leaveFor = async (minutes: number) => {
  await act(async () => tell('background'));
  jest.setSystemTime(Date.now() + minutes * 60_000);
  await act(async () => tell('active'));
};

/** A page that another one may cover. */
const createPage = () => {
  let isFocused = true;
  let see: () => void;
  const page = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      see = listener;
      return () => {};
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <NavigationContext value={page as unknown as ContextType<typeof NavigationContext>}>{children}</NavigationContext>
    </QueryClientProvider>
  );
  return {
    options: { wrapper },
    cover: () => {
      isFocused = false;
    },
    uncover: () => {
      isFocused = true;
      return act(async () => see());
    },
  };
};

const kept = keepFor(STALE.MINUTES.THIRTY);

/** A list whose last row in sight, and drawn, this is. */
const showRows = (data: number[], end: number, scrollToOffset = jest.fn()): PageReader => ({
  getState: () => ({ data, start: end - 1, end, endBuffered: end, indexByKey: (key) => data.indexOf(Number(key)) }),
  scrollToOffset,
});

beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2027, 0, 1), doNotFake: ['queueMicrotask'] }));
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test('figures that are a minute old are asked for when the app comes back, others are not', async () => {
  const getFigure = jest.fn(async () => 'figure');
  const getText = jest.fn(async () => 'text');
  const useBoth = () => {
    useQuery({ queryKey: ['figure'], queryFn: getFigure, ...kept, ...figures });
    useQuery({ queryKey: ['text'], queryFn: getText, ...kept });
  };
  await renderHook(useBoth, createPage().options);
  await leaveFor(0.5);
  expect(getFigure).toHaveBeenCalledTimes(1);
  await leaveFor(1);
  expect(getFigure).toHaveBeenCalledTimes(2);
  expect(getText).toHaveBeenCalledTimes(1);
});

test('a covered page keeps its old figures and asks when it is seen again; without an answer at the next return', async () => {
  const ask = jest.fn(async () => 'old');
  const page = createPage();
  const useFigure = () => useQuery({ queryKey: ['covered'], queryFn: ask, ...kept, ...figures }).data;
  const { result } = await renderHook(useFigure, page.options);
  page.cover();
  await leaveFor(600);
  expect(ask).toHaveBeenCalledTimes(1);
  ask.mockRejectedValueOnce(new Error('No network'));
  await page.uncover();
  expect(ask).toHaveBeenCalledTimes(2);
  expect(result.current).toBe('old');
  await leaveFor(0);
  expect(ask).toHaveBeenCalledTimes(3);
});

test('figures that could not be renewed are asked for ever more seldom until they have come, while they are seen', async () => {
  const ask = jest.fn(async () => 'old');
  const page = createPage();
  const useFigure = () => useQuery({ queryKey: ['lost'], queryFn: ask, ...kept, ...figures });
  const { result } = await renderHook(useFigure, page.options);
  const countIn = async (seconds: number) => {
    ask.mockClear();
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    return ask.mock.calls.length;
  };
  ask.mockRejectedValue({ status: 0 });
  await leaveFor(600);
  const { errorUpdatedAt } = result.current;
  expect([await countIn(7), await countIn(7), await countIn(7)]).toEqual([2, 1, 0]);
  // told once
  expect(result.current).toMatchObject({ data: 'old', isError: true, errorUpdatedAt });
  page.cover();
  expect(await countIn(600)).toBe(0);
  await page.uncover();
  ask.mockResolvedValue('new');
  expect(await countIn(600)).toBe(1);
  expect(result.current.data).toBe('new');
});

test('what could not be loaded at all comes by itself while its page is seen, texts that are there keep to their time', async () => {
  const ask = jest.fn(async () => 'text').mockRejectedValue({ status: 0 });
  const page = createPage();
  const useText = () => useQuery({ queryKey: ['missing'], queryFn: ask, ...kept });
  const { result } = await renderHook(useText, page.options);
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  await wait(60);
  expect(ask).toHaveBeenCalledTimes(6);
  page.cover();
  await wait(600);
  expect(ask).toHaveBeenCalledTimes(6);
  await page.uncover();
  ask.mockResolvedValue('text');
  await wait(4);
  expect(result.current.data).toBe('text');

  ask.mockRejectedValue({ status: 0 });
  await act(() => result.current.refetch());
  ask.mockClear();
  await wait(600);
  expect(ask).not.toHaveBeenCalled();
  page.cover();
  await page.uncover();
  expect(ask).toHaveBeenCalledTimes(1);
});

test.each([
  ['is missing', undefined],
  ['is old', 'old'],
])(
  'a server in trouble that knows nothing of what %s, or refuses it, does not have the last word',
  async (_what, held) => {
    const ask = jest.fn(async () => 'new').mockRejectedValue({ status: 503 });
    const queryKey = ['in trouble', held];
    const useFigure = () => {
      const { data, error, refetch } = useQuery({ queryKey, queryFn: ask, initialData: held, ...kept, ...figures });
      return { data, error, refetch };
    };
    const { result } = await renderHook(useFigure, createPage().options);
    if (held) await act(() => result.current.refetch());
    const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    for (const [status, told] of [
      [429, 503],
      [404, 404],
      [500, 500],
    ]) {
      ask.mockRejectedValue({ status });
      await wait(31);
      expect(result.current.error).toEqual({ status: told });
    }
    ask.mockResolvedValue('new');
    await wait(31);
    expect(result.current.data).toBe('new');
  },
);

test('what could not be loaded is there once another page is opened with it', async () => {
  const complain = jest.spyOn(console, 'error');
  const ask = jest.fn(async () => 'text').mockRejectedValue({ status: 0 });
  const useText = ({ record }: { record?: string }) =>
    useQuery({ queryKey: ['handed'], queryFn: ask, initialData: record, ...kept }).data;
  const { result } = await renderHook(useText, { initialProps: {}, ...createPage().options });
  const next = await renderHook(useText, { initialProps: { record: 'text' }, ...createPage().options });
  expect([result.current, next.result.current]).toEqual(['text', 'text']);
  expect(complain).not.toHaveBeenCalled();
  complain.mockRestore();
});

test('a list that the library renews on each return is asked for until that has worked', async () => {
  const getPage = jest.fn(async () => ['ringing']);
  const list = { queryKey: ['alarms'], queryFn: getPage, initialPageParam: 1, getNextPageParam: () => undefined };
  const useAlarms = () => useInfiniteQuery({ ...list, meta: figures.meta });
  const { result } = await renderHook(useAlarms, createPage().options);
  getPage.mockRejectedValueOnce({ status: 0 }).mockRejectedValueOnce({ status: 0 }).mockResolvedValue(['over']);
  await leaveFor(600);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.data?.pages).toEqual([['over']]);
  expect(getPage).toHaveBeenCalledTimes(4);
});

test('what was asked for before a night is asked for anew', async () => {
  const answers: ((figure: string) => void)[] = [];
  const ask = jest.fn(() => new Promise<string>((resolve) => answers.push(resolve)));
  const useFigure = () => useQuery({ queryKey: ['hanging'], queryFn: ask, ...kept, ...figures }).data;
  const { result } = await renderHook(useFigure, createPage().options);
  await leaveFor(0.5);
  expect(ask).toHaveBeenCalledTimes(1);
  await leaveFor(600);
  await act(async () => answers.forEach((answer, day) => answer(`day ${day}`)));
  expect(result.current).toBe('day 1');
});

test('a list that could not be renewed is read on first, then renewed', async () => {
  const getPage = jest.fn(async ({ pageParam }: { pageParam: number }) => [pageParam * 2, pageParam * 2 + 1]);
  const options = pagedQueryOptions({ queryKey: ['long'], queryFn: getPage, getKeys: (page) => page, ...kept });
  const { result } = await renderHook(() => usePagedQuery(options), createPage().options);
  await act(() => result.current.fetchNextPage());
  result.current.reader.current = showRows([2, 3, 4, 5], 3);
  getPage.mockRejectedValueOnce(new Error('No network'));
  await act(() => result.current.renew());
  getPage.mockClear();
  await act(() => result.current.fetchNextPage());
  expect(getPage.mock.calls.map(([{ pageParam }]) => pageParam)).toEqual([3, 1, 2, 3]);
});

test('a list of texts that could not be renewed is asked for until it has come, though its next page is lost, too', async () => {
  const getPage = jest.fn(async () => ['old']);
  const options = pagedQueryOptions({ queryKey: ['texts'], queryFn: getPage, getKeys: (page) => page, ...kept });
  const { result } = await renderHook(() => usePagedQuery(options), createPage().options);
  getPage.mockRejectedValue({ status: 0 });
  await act(() => result.current.renew());
  await act(() => result.current.fetchNextPage());
  getPage.mockResolvedValue(['new']);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(queryClient.getQueryData(options.queryKey)?.pages).toEqual([['new']]);
});

test('a list at which a writer is told to look is asked for until it has come', async () => {
  const getPage = jest.fn(async () => ['old']);
  const options = pagedQueryOptions({ queryKey: ['thread'], queryFn: getPage, getKeys: (page) => page, ...kept });
  await renderHook(() => usePagedQuery(options), createPage().options);
  getPage.mockRejectedValueOnce({ status: 0 }).mockResolvedValue(['new']);
  expect(await act(() => renewList(options.queryKey))).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(31_000));
  expect(queryClient.getQueryData(options.queryKey)?.pages).toEqual([['new']]);
});

test('what grows old while the phone sleeps, and its timers with it, is renewed on return by whoever minds', async () => {
  const ask = jest.fn(async () => 'news');
  const useNews = () => useRefreshStaleQuery(true, useQuery({ queryKey: ['news'], queryFn: ask, ...kept }));
  await renderHook(useNews, createPage().options);
  await leaveFor(20);
  expect(ask).toHaveBeenCalledTimes(1);
  await leaveFor(20);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('a long list is renewed down to the last row that is drawn: old figures on return, a changed one when it is seen again', async () => {
  const getPage = jest.fn(async ({ pageParam }: { pageParam: number }) => [pageParam * 2, pageParam * 2 + 1]);
  const options = pagedQueryOptions({
    queryKey: ['list'],
    queryFn: getPage,
    getKeys: (page) => page,
    ...kept,
    ...figures,
  });
  const useList = () => {
    const query = usePagedQuery(options);
    return { ...query, pages: query.data?.pages ?? [] };
  };
  const page = createPage();
  const { result } = await renderHook(useList, page.options);
  for (let next = 2; next <= 5; next += 1) await act(() => result.current.fetchNextPage());
  const readTo = (endBuffered: number) => {
    const data = result.current.pages.flat();
    result.current.reader.current = showRows(data, endBuffered);
    getPage.mockClear();
  };
  const getAsked = () => getPage.mock.calls.map(([{ pageParam }]) => pageParam);

  readTo(4);
  await leaveFor(10);
  expect(getAsked()).toEqual([1, 2, 3]);
  expect(result.current.pages).toHaveLength(3);

  readTo(3);
  page.cover();
  await act(() => queryClient.invalidateQueries({ queryKey: ['list'], refetchType: 'none' }));
  await page.uncover();
  expect(getAsked()).toEqual([1, 2]);
});

test.each<[string, { added: number; end: number; gone?: number }, { asked: number; isAtTop: boolean }]>([
  ['with less than a page of new rows', { added: 1, end: 5 }, { asked: 4, isAtTop: false }],
  ['with many pages of new rows', { added: 9, end: 5 }, { asked: 8, isAtTop: false }],
  ['read from its top', { added: 9, end: 1 }, { asked: 1, isAtTop: false }],
  ['whose last row is gone', { added: 2, end: 5, gone: 5 }, { asked: 5, isAtTop: false }],
  ['after a long time', { added: 90, end: 5 }, { asked: 13, isAtTop: true }],
])('a list that grows on top is renewed down to the row in sight: one %s', async (what, read, expected) => {
  let rows = Array.from({ length: 200 }, (_, row) => row);
  const getPage = jest.fn(async ({ pageParam }: { pageParam: number }) => rows.slice(pageParam * 2 - 2, pageParam * 2));
  const options = pagedQueryOptions({
    queryKey: [what],
    queryFn: getPage,
    getKeys: (page) => page,
    growsOnTop: true,
    ...kept,
    ...figures,
  });
  const { result } = await renderHook(() => usePagedQuery(options), createPage().options);
  await act(() => result.current.fetchNextPage());
  await act(() => result.current.fetchNextPage());
  const scrollToOffset = jest.fn();
  result.current.reader.current = showRows(rows.slice(0, 6), read.end, scrollToOffset);
  const added = Array.from({ length: read.added }, (_, row) => 1000 + row);
  rows = [...added, ...rows.filter((row) => row !== read.gone)];
  getPage.mockClear();
  await leaveFor(600);
  expect(getPage).toHaveBeenCalledTimes(expected.asked);
  expect(scrollToOffset).toHaveBeenCalledTimes(expected.isAtTop ? 1 : 0);
});

test('whoever has signed in over an article has their own copy once the network is back', async () => {
  const ask = jest.fn(async () => 'a guest’s');
  const useArticle = ({ isSignedIn }: { isSignedIn: boolean }) =>
    useQuery({
      queryKey: ['article', isSignedIn],
      queryFn: ask,
      placeholderData: keepGuestList(['article', false]),
      ...kept,
    }).data;
  const initialProps = { isSignedIn: false };
  const { result, rerender } = await renderHook(useArticle, { initialProps, ...createPage().options });
  ask.mockRejectedValueOnce({ status: 0 }).mockResolvedValue('the user’s');
  await rerender({ isSignedIn: true });
  expect(result.current).toBe('a guest’s');
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(result.current).toBe('the user’s');
});

test('whoever signs in while they read goes on at the same row, and guests see nothing of a user', async () => {
  const getPage = jest.fn(async ({ pageParam }: { pageParam: number }) => [pageParam * 2, pageParam * 2 + 1]);
  const getKey = (isSignedIn: boolean) => ['list', isSignedIn];
  const useList = ({ isSignedIn }: { isSignedIn: boolean }) => {
    const options = pagedQueryOptions({
      queryKey: getKey(isSignedIn),
      queryFn: getPage,
      getKeys: (page) => page,
      growsOnTop: true,
      placeholderData: keepGuestList(getKey(false)),
      ...kept,
    });
    const { data, fetchNextPage, reader } = usePagedQuery(options);
    return { pages: data?.pages, fetchNextPage, reader };
  };
  const initialProps = { isSignedIn: false };
  const { result, rerender } = await renderHook(useList, { initialProps, ...createPage().options });
  await act(() => result.current.fetchNextPage());
  await act(() => result.current.fetchNextPage());
  result.current.reader.current = showRows(result.current.pages!.flat(), 5);
  await rerender({ isSignedIn: true });
  expect(queryClient.getQueryData(getKey(true))).toMatchObject({ pageParams: [1, 2, 3] });

  queryClient.removeQueries({ queryKey: getKey(false) });
  getPage.mockReturnValue(new Promise(() => {}));
  await rerender({ isSignedIn: false });
  expect(result.current.pages).toBeUndefined();
});
