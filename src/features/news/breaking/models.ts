import { readTime } from '@/core/dates/dates';
import { readList, readNumber, readRecord, readRows, readText } from '@/data/requests/readers';

import {
  type Headline,
  type Id,
  type Page,
  readAdRow,
  readHeadline,
  readReaction,
  readRowId,
  readTopicId,
  type Row,
} from '../models';
import type { VotedRecord } from '../reactions';

export type News = Headline &
  VotedRecord & {
    id: Id;
    html: string;
    link: string;
    author: string;
    /** In milliseconds. */
    createdAt?: number;
    topicId?: number;
    comments?: number;
  };

export type NewsRow = Row<News>;
export type NewsPage = Page<News>;

export const readNews = (value: unknown): News | undefined => {
  const sent = readRecord(value);
  const id = readRowId(sent.id);
  if (id === undefined) return undefined;
  return {
    ...readHeadline(sent),
    id,
    entityId: readRowId(sent.entity_id),
    html: readText(sent.formatted_description) || readText(sent.description),
    link: readText(sent.link),
    author: readText(sent.author),
    createdAt: readTime(sent.create_date) || undefined,
    likes: readNumber(sent.likes) ?? 0,
    dislikes: readNumber(sent.dislikes) ?? 0,
    reaction: readReaction(sent.user_reaction),
    topicId: readTopicId(sent.topic_id),
    comments: readNumber(sent.comment_count),
  };
};

/** An advertisement is known by its logo, even by an empty one. */
const readRow = (value: unknown): NewsRow | undefined =>
  'logo_url' in readRecord(value) ? readAdRow(value) : readNews(value);

export const readNewsPage = ({ data, meta }: { data: unknown; meta?: unknown }): NewsPage => ({
  rows: readRows(data, readRow),
  pinned: readList(readRecord(meta).pinned_breaknews, readNews),
  meta,
});

declare module '@/ui/navigation/routes' {
  interface RouteRecords {
    /** Whoever has more than the id spares the reader the wait. */
    breakingNews: Pick<News, 'id'> & Partial<News>;
  }
}
