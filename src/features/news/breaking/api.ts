import { Get } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';

import type { Id } from '../models';
import { readNews, readNewsPage } from './models';

/** Only news about a coin or an exchange. */
export type NewsSubject = { coin: number } | { exchangeSlug: string };
type NewsKey = (NewsSubject | { sort?: string }) & { isLoggedIn: boolean };

export const apiGetBreaknewsPage = async ({ isLoggedIn, ...filter }: NewsKey, page: number, signal?: AbortSignal) =>
  readNewsPage(await Get({ url: '/breaknews', query: { ...filter, page }, isPublic: !isLoggedIn, signal }).promise);

export const apiGetBreaknewsDetail = async (idOrSlug: Id, isLoggedIn: boolean, signal?: AbortSignal) => {
  const url = `/breaknews/${pathSegment(idOrSlug)}`;
  const news = readNews((await Get({ url, isPublic: !isLoggedIn, signal }).promise).data);
  if (!news) throw new Error('Invalid news response');
  return news;
};
