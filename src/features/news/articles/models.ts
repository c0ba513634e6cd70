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

export type Article = Headline &
  VotedRecord & {
    id: Id;
    /** In milliseconds. */
    createdAt?: number;
    comments: number;
    shareLink: string;
  };

export type ArticleRow = Row<Article>;

export type ArticleDetail = {
  title: string;
  html: string;
  imageUrl: string;
  link: string;
  author: string;
  authorAvatar: string;
  /** In milliseconds. */
  publishedAt?: number;
  topicId?: number;
  comments?: number;
};

const readArticle = (value: unknown): Article | undefined => {
  const sent = readRecord(value);
  const id = readRowId(sent.id);
  if (id === undefined) return undefined;
  return {
    ...readHeadline(sent),
    id,
    entityId: readRowId(sent.entity_id),
    createdAt: readTime(sent.create_date) || undefined,
    comments: readNumber(sent.comment_count) ?? 0,
    likes: readNumber(sent.likes) ?? 0,
    dislikes: 0,
    reaction: readReaction(sent.user_reaction),
    shareLink: readText(sent.share_link),
  };
};

const readRow = (value: unknown): ArticleRow | undefined =>
  'banner_destination' in readRecord(value) ? readAdRow(value) : readArticle(value);

export const readArticlePage = ({ data, meta }: { data: unknown; meta?: unknown }): Page<Article> => ({
  rows: readRows(data, readRow),
  pinned: readList(readRecord(meta).pinned_articles, readArticle),
  meta,
});

export const readArticleDetail = (value: unknown): ArticleDetail | undefined => {
  const sent = readRecord(value);
  const detail = {
    title: readText(sent.post_title),
    html: readText(sent.content),
    imageUrl: readText(sent.img),
    link: readText(sent.link),
    author: readText(sent.author),
    authorAvatar: readText(sent.author_avatar),
    // a time without a zone is one of Greenwich here, which it would not be with the "T"
    publishedAt: readTime(readText(sent.post_date_gmt).replace('T', ' ')) || undefined,
    topicId: readTopicId(sent.topic_id),
    comments: readNumber(sent.comment_count),
  };
  return detail.title || detail.html ? detail : undefined;
};

declare module '@/ui/navigation/routes' {
  interface RouteRecords {
    article: Pick<Article, 'id'> & Partial<Article>;
  }
}
