/*
 * Supplies the category list and the category detail with paged data. Fetching the list's first
 * page also writes it to storage, and building the list's options reads it back as initial data,
 * so rows can appear before the server answers. The detail query has no snapshot; it keeps the
 * previous result while a new order loads. Both hooks flatten their pages into one list for the
 * screens.
 */
import { keepPreviousData } from '@tanstack/react-query';

import { figures, keepFor, STALE } from '@/data/cache/freshness';
import { readListSnapshot, startWithSnapshot, writeListSnapshot } from '@/data/cache/listSnapshot';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { getPagedRowKey, mergePages } from '@/features/coins';

import { apiGetCategories, apiGetCategoryDetail } from './api';
import { type MarketCategory, readCategory } from './models';

/**
 * Each order has a snapshot of its own, so a list never starts with rows sorted another way. An
 * empty sort gives the key ending in default, and name_asc gives
 * cached_market_categories_v1:name_asc.
 */
const getSnapshotKey = (sort: string) => `cached_market_categories_v1:${sort || 'default'}`;

export const readCategoriesSnapshot = (sort = '') => readListSnapshot(getSnapshotKey(sort), readCategory);

export const persistCategoriesFirstPage = (categories: MarketCategory[], sort = '') =>
  writeListSnapshot(getSnapshotKey(sort), categories);

/**
 * Only page 1 is stored, since a later page would make the next start begin in the middle of the
 * list. If the request fails, the write isn't reached and the older snapshot remains.
 */
const fetchPage = async (page: number, sort: string, signal: AbortSignal) => {
  const categories = await apiGetCategories({ page, sort, signal });
  if (page === 1) persistCategoriesFirstPage(categories, sort);
  return categories;
};

/**
 * The stored rows are wrapped as an infinite result with the single page 1, so paging goes on from
 * page 2. Without a snapshot initialData is undefined and the query starts empty. The snapshot's
 * own time goes along because the query library would otherwise count the rows as fetched just
 * now.
 */
export const getCategoriesInfiniteQueryOptions = ({ sort = '' } = {}) => {
  const snapshot = startWithSnapshot(() => readCategoriesSnapshot(sort));
  return pagedQueryOptions({
    queryKey: QUERY_KEYS.public.categories({ page: 1, sort }),
    queryFn: ({ pageParam, signal }) => fetchPage(pageParam, sort, signal),
    getKeys: (page) => page.map(getPagedRowKey),
    initialData: () => {
      const categories = snapshot.initialData();
      return categories && { pages: [categories], pageParams: [1] };
    },
    initialDataUpdatedAt: snapshot.initialDataUpdatedAt,
    ...keepFor(STALE.MINUTES.FIVE),
    refetchOnMount: true,
    ...figures,
  });
};

/** The categories of the market, page by page. */
export const useCategoriesQuery = ({ sort = '' } = {}) => {
  const query = usePagedQuery(getCategoriesInfiniteQueryOptions({ sort }));
  return withQueryFields(query, { categories: mergePages(query.data?.pages ?? []) });
};

/** The coins of a category and its figures. */
export const useCategoryDetailQuery = ({ categoryId, sort = '' }: { categoryId: number; sort?: string }) => {
  // A category id of 0, which a sponsored entry may have, disables the query, so no request is
  // sent for it.
  const query = usePagedQuery(
    pagedQueryOptions({
      queryKey: QUERY_KEYS.public.categoryDetail({ categoryId, page: 1, sort }),
      queryFn: ({ pageParam }) => apiGetCategoryDetail({ categoryId, page: pageParam, sort }),
      getKeys: ({ items }) => items.map(getPagedRowKey),
      enabled: Boolean(categoryId),
      // another order of the coins leaves the figures above them as they are
      placeholderData: keepPreviousData,
      ...keepFor(STALE.MINUTES.FIVE),
      ...figures,
    }),
  );
  // While the data is a placeholder, its rows still have the previous order and are held back as
  // an empty list, but its figures stay in the header. The figures come from the first page alone,
  // so loading more pages doesn't change them.
  const pages = query.data?.pages ?? [];
  return withQueryFields(query, {
    lists: query.isPlaceholderData ? [] : mergePages(pages.map(({ items }) => items)),
    detailHeader: pages[0]?.meta,
  });
};
