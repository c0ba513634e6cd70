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
  /** New rows come on top, and push the others down while people read. */
  growsOnTop?: boolean;
};

type LibraryOptions<Page, Data, Param> = Omit<
  UseInfiniteQueryOptions<Page, Error, Data, QueryKey, Param>,
  'initialPageParam' | 'getNextPageParam'
>;

/**
 * The options of every list that loads page by page. Whatever the server says, a page that brings nothing new is its last:
 * some servers repeat a page for ever. Where new rows come on top, such a page may have been pushed down: the list ends
 * when the page after it goes no further.
 */
export const pagedQueryOptions = <Page, Param = number, Data = InfiniteData<Page, Param>>({
  getKeys,
  firstPage = 1 as Param,
  getNextPage = (_last, _pages, lastPage) => (Number(lastPage) + 1) as Param,
  growsOnTop = false,
  ...options
}: Paging<Page, Param> & LibraryOptions<Page, Data, Param>) =>
  infiniteQueryOptions<Page, Error, Data, QueryKey, Param>({
    ...options,
    // for `usePagedQuery`, which seeks the rows that were pushed down
    meta: growsOnTop ? { ...options.meta, getKeys } : options.meta,
    initialPageParam: firstPage,
    getNextPageParam: (last, pages, lastPage) => {
      const keys = pages.map(getKeys);
      const addsNew = (index: number) => pageAddsNewKeys(keys[index]!, keys.slice(0, index));
      const end = pages.length - 1;
      const rows = keys.flat();
      const getPlace = (index: number) => rows.indexOf(keys[index]!.find(Boolean));
      const mayBePushedDown = () =>
        growsOnTop && keys[end]!.some(Boolean) && (addsNew(end - 1) || getPlace(end) > getPlace(end - 1));
      return addsNew(end) || mayBePushedDown() ? getNextPage(last, pages, lastPage) : undefined;
    },
  });
