import { InfiniteQueryObserver } from '@tanstack/react-query';

import { pagedQueryOptions } from './pagedQuery';
import { queryClient } from './queryClient';
import { renewPages } from './renewPages';

const queryKey = ['list'];

test('later pages stay until the first one has been renewed, and one that fails on the way is asked for again', async () => {
  const getPage = jest.fn(async ({ pageParam }: { pageParam: number }) => `page ${pageParam}`);
  const list = new InfiniteQueryObserver(queryClient, {
    queryKey,
    queryFn: getPage,
    initialPageParam: 1,
    getNextPageParam: (_last, pages) => pages.length + 1,
  });
  const leave = list.subscribe(() => {});
  await list.refetch();
  await list.fetchNextPage();
  const getPages = () => list.getCurrentResult().data?.pages;

  getPage.mockRejectedValueOnce(new Error('No network'));
  await renewPages(queryKey);
  expect(getPages()).toEqual(['page 1', 'page 2']);

  getPage.mockResolvedValueOnce('newer page 1');
  await renewPages(queryKey);
  expect(getPages()).toEqual(['newer page 1']);

  await list.fetchNextPage();
  getPage.mockResolvedValueOnce('page 1').mockRejectedValueOnce(new Error('No network'));
  await renewPages(queryKey, (pages) => pages.length === 2);
  expect(getPages()).toEqual(['page 1', 'page 2']);
  leave();
  queryClient.clear();
});

test('whoever asks quietly asks once, for they will ask again', async () => {
  const getPage = jest.fn(async () => [1]);
  const options = pagedQueryOptions({ queryKey, queryFn: getPage, getKeys: (page) => page, retry: 1 });
  const leave = new InfiniteQueryObserver(queryClient, options).subscribe(() => {});
  await queryClient.fetchInfiniteQuery(options);
  getPage.mockClear().mockRejectedValue({ status: 0 });
  await renewPages(queryKey, undefined, true);
  expect(getPage).toHaveBeenCalledTimes(1);
  leave();
  queryClient.clear();
});

test('an empty answer in the middle cuts the list only when it comes again', async () => {
  const getPage = jest.fn(async ({ pageParam }: { pageParam: number }) => [pageParam]);
  const options = pagedQueryOptions({ queryKey, queryFn: getPage, getKeys: (page) => page });
  const list = new InfiniteQueryObserver(queryClient, options);
  const leave = list.subscribe(() => {});
  await list.refetch();
  await list.fetchNextPage();
  await list.fetchNextPage();
  const renew = async () => {
    await renewPages<number[]>(queryKey, (pages) => pages.length === 3);
    return list.getCurrentResult().data?.pages;
  };
  getPage.mockResolvedValueOnce([1]).mockResolvedValueOnce([]);
  expect(await renew()).toEqual([[1], [2], [3]]);
  getPage.mockResolvedValueOnce([1]).mockResolvedValueOnce([]).mockResolvedValueOnce([]);
  expect(await renew()).toEqual([[1], []]);
  leave();
  queryClient.clear();
});
