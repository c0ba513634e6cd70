import { readTime } from '@/core/dates/dates';
import { dedupeByKey } from '@/data/cache/paging';

import { getHubTopicKey, type HubPage } from '../rows/models';

/** Rows move while people read: each stays where it was first seen. */
export const mergeTrendPages = (pages: HubPage[]) =>
  dedupeByKey(
    pages.flatMap(({ rows }) => rows),
    getHubTopicKey,
  );

/** Contributors come again and again: only posts tell whether there is more. */
const getPosts = ({ rows }: HubPage) => rows.filter(({ standing }) => !standing);

export const getPostKeys = (page: HubPage) => getPosts(page).map(getHubTopicKey);

/** The time of the last post as the server wrote it. It always goes back, or the list could turn in a circle. */
export const nextMyTrendsCursor = (last: HubPage, _pages: HubPage[], lastCursor: string) => {
  const cursor = getPosts(last).at(-1)?.createdAt ?? '';
  const time = readTime(cursor);
  if (Number.isNaN(time) || time >= readTime(lastCursor)) return undefined;
  return cursor;
};
