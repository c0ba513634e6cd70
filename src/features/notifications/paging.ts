import { dedupeById, pageAddsNewKeys } from '@/data/cache/paging';

import type { NotificationPage } from './models';

/** Where the next page starts, or undefined at the end of the inbox. */
export const nextNotificationOffset = (lastPage: NotificationPage, pages: NotificationPage[]) => {
  const { items, rawLength, offset, count } = lastPage;
  const next = offset + rawLength;
  if (!items.length || next >= count) return undefined;
  const earlier = pages.slice(0, -1).map((page) => page.items);
  return !earlier.length || pageAddsNewKeys(items, earlier) ? next : undefined;
};

export const mergeNotifications = (pages: NotificationPage[]) => dedupeById(pages.flatMap((page) => page.items));
