import { dedupeByKey } from '@/data/cache/paging';
import type { Numeric } from '@/data/coins/numeric';

type Row = { id?: Numeric | null; banner_destination?: string | null };

/** All pages as one list: every row once, sponsored ones wherever the server placed them. */
export const mergePages = <Entry extends Row>(pages: Entry[][]) =>
  dedupeByKey(pages.flat(), ({ id, banner_destination }) => (banner_destination ? undefined : String(id)));
