import { readRecord, readText, readWebAddress } from '@/data/requests/readers';

import { type Entry, type Page, readEntry, readPage, readTopicId, type Row } from '../models';

export type News = Entry & {
  html: string;
  link: string;
  author: string;
  topicId?: number;
};

export type NewsRow = Row<News>;
type NewsPage = Page<News>;

export const readNews = (value: unknown): News | undefined => {
  const sent = readRecord(value);
  const entry = readEntry(sent, 'news');
  return (
    entry && {
      ...entry,
      html: readText(sent.formatted_description) || readText(sent.description),
      link: readWebAddress(sent.link),
      author: readText(sent.author),
      topicId: readTopicId(sent.topic_id),
    }
  );
};

export const readNewsPage = (reply: { data: unknown; meta?: unknown }): NewsPage =>
  readPage(reply, { readItem: readNews, adField: 'logo_url', pinnedField: 'pinned_breaknews' });

declare module '@/ui/navigation/routes' {
  interface RouteRecords {
    /** Whoever has more than the id spares the reader the wait. */
    breakingNews: Pick<News, 'id'> & Partial<News>;
  }
}
