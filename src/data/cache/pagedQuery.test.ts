import { pagedQueryOptions } from './pagedQuery';
import { queryClient } from './queryClient';

afterEach(() => queryClient.clear());

const ad = undefined;

/** What is asked for by somebody who reads as far as the list goes. */
const readOn = async (server: (string | undefined)[][], lastPage = 9, growsOnTop = false) => {
  const queryFn = jest.fn(
    async ({ pageParam }: { pageParam: number }) => server[Math.min(pageParam, server.length) - 1]!,
  );
  const options = pagedQueryOptions({
    queryKey: ['list'],
    queryFn,
    getKeys: (page) => page,
    growsOnTop,
    getNextPage: (_last, _pages, page) => (page < lastPage ? page + 1 : undefined),
  });
  await queryClient.fetchInfiniteQuery({ ...options, pages: 20 });
  return queryFn.mock.calls.length;
};

test.each([
  ['the server says so', [['a'], ['b'], ['c']], 2, 2],
  ['a page is empty', [['a'], ['b'], []], 9, 3],
  [
    'a page comes again',
    [
      ['a', 'b'],
      ['c', 'a'],
    ],
    9,
    3,
  ],
  [
    'a page has advertisements only',
    [
      ['a', ad],
      [ad, ad],
    ],
    9,
    2,
  ],
])('a list ends when %s', async (_when, server, lastPage, requests) => {
  expect(await readOn(server, lastPage)).toBe(requests);
});

test.each([
  ['goes on after a page that new rows have pushed down', [['a'], ['a'], ['b'], ['c'], []], 5],
  ['goes on after many of them', [['a'], ['b'], ['c'], ['a'], ['b'], ['c'], ['d'], []], 8],
  ['ends when pages come again and again', [['a'], ['b']], 4],
  ['ends at an empty page', [['a'], []], 2],
  ['ends at advertisements', [['a'], [ad]], 2],
])('a list that grows on top %s', async (_what, server, requests) => {
  expect(await readOn(server, 9, true)).toBe(requests);
});
