import { dedupeById } from '@/data/cache/paging';

import type { NotificationPage } from './models';

/** Where the next page starts, or undefined at the end of the inbox. */
export const nextNotificationOffset = ({ rawLength, offset, count }: NotificationPage) => {
  const next = offset + rawLength;
  return next < count ? next : undefined;
};

export const mergeNotifications = (pages: NotificationPage[]) => dedupeById(pages.flatMap((page) => page.items));
