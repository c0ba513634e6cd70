import { readMoment, readNumber, readRecord, readText } from '@/data/requests/readers';

import { type Entry, type Page, readEntry, readPage, readTopicId, type Row } from '../models';

export type Article = Entry & { comments: number; shareLink: string };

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
  const entry = readEntry(value, 'article');
  // an article has one heart and nothing against it
  return (
    entry && { ...entry, comments: entry.comments ?? 0, dislikes: 0, shareLink: readText(readRecord(value).share_link) }
  );
};

export const readArticlePage = (reply: { data: unknown; meta?: unknown }): Page<Article> =>
  readPage(reply, { readItem: readArticle, adField: 'banner_destination', pinnedField: 'pinned_articles' });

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
    publishedAt: readMoment(readText(sent.post_date_gmt).replace('T', ' ')),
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
