import {
  type InfiniteData,
  infiniteQueryOptions,
  type QueryKey,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';

import { type Key, pageAddsNewKeys } from './paging';

type Paging<Page, Param> = {
  /** By what the rows of a page are known on other pages. Advertisements have no key: they come again and again. */
  getKeys: (page: Page) => Key[];
  /** The first page's number or place, by default 1. */
  firstPage?: Param;
  /** Where the next page begins, or undefined when the server says that there is none. By default the next number. */
  getNextPage?: (last: Page, pages: Page[], lastPage: Param) => Param | undefined;
};

type LibraryOptions<Page, Data, Param> = Omit<
  UseInfiniteQueryOptions<Page, Error, Data, QueryKey, Param>,
  'initialPageParam' | 'getNextPageParam'
>;

/**
 * The options of every list that loads page by page. Whatever the server says, a page that brings nothing new is its last:
 * some servers repeat a page for ever.
 */
export const pagedQueryOptions = <Page, Param = number, Data = InfiniteData<Page, Param>>({
  getKeys,
  firstPage = 1 as Param,
  getNextPage = (_last, _pages, lastPage) => (Number(lastPage) + 1) as Param,
  ...options
}: Paging<Page, Param> & LibraryOptions<Page, Data, Param>) =>
  infiniteQueryOptions<Page, Error, Data, QueryKey, Param>({
    ...options,
    initialPageParam: firstPage,
    getNextPageParam: (last, pages, lastPage) =>
      pageAddsNewKeys(getKeys(last), pages.slice(0, -1).map(getKeys)) ? getNextPage(last, pages, lastPage) : undefined,
  });
