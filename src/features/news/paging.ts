import { dedupeById, dropRepeatedPages, getNextPageParamFromMeta } from '@/data/cache/paging';
import { readRecord } from '@/data/requests/readers';

import type { Entry, Id, Page } from './models';

/** Advertisements come again and again: only the others tell whether there is more. */
export const getEntryKeys = <Item extends Entry>({ rows }: Page<Item>) =>
  rows.map((row) => (row.ad ? undefined : row.id));

const joinRows = <Item extends Entry>(pages: Page<Item>[]) =>
  dedupeById(dropRepeatedPages(pages, getEntryKeys).flatMap(({ rows }) => rows));

/** What a feed shows of its loaded pages. */
export const joinPages = <Item extends Entry>(pages: Page<Item>[] = []) => ({
  rows: joinRows(pages),
  pinned: pages[0]?.pinned ?? [],
});

/** Of a feed, whose replies number their pages. */
export const getNextFeedPage = <Item extends Entry>(last: Page<Item>, pages: Page<Item>[]) =>
  getNextPageParamFromMeta({
    meta: last.meta,
    pageCount: pages.length,
    itemCount: pages.reduce((count, { rows }) => count + rows.length, 0),
    pageLength: last.rows.length,
  });

/** Of a coin's or exchange's news, whose replies count the news; advertisements are not among them. */
export const getNextNewsPage = <Item extends Entry>(last: Page<Item>, pages: Page<Item>[]) => {
  const total = readRecord(last.meta).total_news ?? undefined;
  return getNextPageParamFromMeta({
    meta: { total },
    pageCount: pages.length,
    itemCount: joinRows(pages).filter(({ id }) => id !== undefined).length,
    pageLength: last.rows.length,
  });
};

/** Advertisements have no name of their own: they are known by their place. */
export const getRowKey = ({ id }: { id?: Id }, index: number) => String(id ?? `ad-${index}`);
