import { dedupeByKey, dropRepeatedPages } from '@/data/cache/paging';
import type { Numeric } from '@/data/coins/numeric';

type Row = { id?: Numeric | null; banner_destination?: string | null };

/** By which a row is known on other pages; undefined for a sponsored one, which may repeat. */
export const getPagedRowKey = ({ id, banner_destination }: Row) => (banner_destination ? undefined : String(id));

/** All pages as one list: every row once, sponsored ones wherever the server placed them. */
export const mergePages = <Entry extends Row>(pages: Entry[][]) =>
  dedupeByKey(dropRepeatedPages(pages, (page) => page.map(getPagedRowKey)).flat(), getPagedRowKey);
