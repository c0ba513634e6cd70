import { readKey, readNumber, readRecord } from '@/data/requests/readers';

export type Key = string | number | null | undefined;
type KeyOf<Item> = (item: Item) => Key;

/** null and an empty text count as 0, which ends a list. */
const readTotal = (value: unknown) => (value === null || value === '' ? 0 : readNumber(value));

type Loaded = {
  /** As the reply to the last page brought it. */
  meta: unknown;
  pageCount: number;
  itemCount: number;
  /** Of the last page. */
  pageLength: number;
};

/** The number of the next page, or undefined when the list is complete. */
export const getNextPageParamFromMeta = ({ meta, pageCount, itemCount, pageLength }: Loaded) => {
  const fields = readRecord(meta);
  const [current, last] = [readTotal(fields.current_page), readTotal(fields.last_page)];
  if (current !== undefined && last !== undefined) return current < last ? current + 1 : undefined;

  const total = [fields.total, fields.total_articles, fields.total_breaknews, fields.total_ideas]
    .map(readTotal)
    .find((number) => number !== undefined);
  const hasMore = total === undefined ? pageLength > 0 : itemCount < total;
  return hasMore ? pageCount + 1 : undefined;
};

const getId = (item: unknown): Key => {
  const id = readKey(readRecord(item).id);
  return id === undefined ? undefined : String(id);
};

/** Keeps the first of the items with the same key, and all without one. */
export const dedupeByKey = <Item>(items: Item[], getKey: KeyOf<Item>) => {
  const seen = new Set<Key>();
  return items.filter((item) => {
    const key = getKey(item);
    if (key === undefined || key === null) return true;
    if (seen.has(key)) return false;
    seen.add(key);
    return true;
  });
};

export const dedupeById = <Item>(items: Item[]) => dedupeByKey(items, getId);

export const getIds = (items: unknown[]) => items.map(getId);

/** Without the pages that bring nothing new: what stands on them besides, such as an advertisement, would come twice. */
export const dropRepeatedPages = <Page>(pages: Page[], getKeys: (page: Page) => Key[]) => {
  const known = new Set<Key>([undefined, null, '']);
  return pages.filter((page, index) => {
    const before = known.size;
    for (const key of getKeys(page)) known.add(key);
    return index === 0 || known.size > before;
  });
};

/** Whether a page brings something new. What has no key is an advertisement, and none of it counts. */
export const pageAddsNewKeys = (page: Key[], earlierPages: Key[][]) => {
  const known = new Set<Key>([undefined, null, '', ...earlierPages.flat()]);
  return page.some((key) => !known.has(key));
};
