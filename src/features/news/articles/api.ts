import { Get } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';

import type { Id } from '../models';
import { readArticleDetail, readArticlePage } from './models';

export const apiGetArticles = async (page: number, isLoggedIn: boolean, signal?: AbortSignal) =>
  readArticlePage(
    await Get({ url: '/articles', query: { page, sort: 'newest' }, isPublic: !isLoggedIn, signal }).promise,
  );

export const apiGetArticleDetail = async (articleId: Id, isLoggedIn: boolean, signal?: AbortSignal) => {
  const url = `/articles/${pathSegment(articleId)}`;
  const article = readArticleDetail((await Get({ url, isPublic: !isLoggedIn, signal }).promise).data);
  if (!article) throw new Error('Invalid article response');
  return article;
};
