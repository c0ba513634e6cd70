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

/** Whether newer pages go on as far as the last row in sight, or below all that the list has where that row is gone. */
export const reachRowInSight = ({ start, end, indexByKey }: ReaderState, pages: Key[][]) => {
  // at the top the new ones are to be seen
  if (start < 1) return true;
  const places = pages.map((keys) => keys.map((key) => (key ? (indexByKey(String(key)) ?? -1) : -1)));
  const lowest = Math.max(...places.flat());
  return lowest >= end || (lowest >= 0 && Math.max(...places.at(-1)!) < 0);
};
