import type { Key } from './paging';

/** The list that shows the pages of a query: it tells how far they are read. */
export type PageReader = {
  getState: () => {
    data: readonly unknown[];
    /** The first and the last row in sight, and the last one that is drawn. */
    start: number;
    end: number;
    endBuffered: number;
    indexByKey: (key: string) => number | undefined;
  };
  scrollToOffset: (place: { offset: number; animated: boolean }) => unknown;
};

type ReaderState = ReturnType<PageReader['getState']>;

/** How many of the pages the list has drawn rows of. */
export const countReadPages = ({ data, endBuffered }: ReaderState, pages: number) =>
  Math.ceil(((endBuffered + 1) / Math.max(1, data.length)) * pages);

const overlap = (some: Key[], others: Key[]) => some.some((key) => others.includes(key));

/** Whether the newer pages go on as far as the last row in sight, or below it where that row is gone. */
export const reachRowInSight = ({ start, end, indexByKey }: ReaderState, held: Key[], newer: Key[][]) => {
  // at the top the new ones are to be seen
  if (start < 1) return true;
  const rows = held.filter(Boolean);
  const below = rows.filter((key) => (indexByKey(String(key)) ?? -1) >= end);
  const hasPassed = () => overlap(newer.flat(), rows) && !overlap(newer.at(-1)!, rows);
  return overlap(newer.flat(), below) || hasPassed();
};
