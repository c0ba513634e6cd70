import { CoinModel, type CoinSource } from '@/data/coins/coin';
import { Get } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readList } from '@/data/requests/readers';

import { normalizeCategoryPercentages } from './bullishShare';
import { CategoriesDetailMetaModel, type MarketCategory } from './models';

type Page = { page: number; sort?: string };

export const apiGetCategories = async ({ page, sort, signal }: Page & { signal?: AbortSignal }) => {
  const query = { page, ...(sort && { sort }) };
  const reply = await Get<(MarketCategory | null)[]>({ url: '/market/categories', query, isPublic: true, signal })
    .promise;
  if (signal?.aborted || 'cancelled' in reply) throw new Error('Category request cancelled');
  if (!Array.isArray(reply.data)) throw new Error('Invalid category response');
  return reply.data.filter((category) => category !== null).map(normalizeCategoryPercentages);
};

export const apiGetCategoryDetail = async ({ categoryId, page, sort }: Page & { categoryId: number }) => {
  const url = `/market/categories/${pathSegment(categoryId)}`;
  const { data, meta } = await Get({ url, query: { page, ...(sort && { sort }) }, isPublic: true }).promise;
  return { items: readList<CoinSource>(data).map(CoinModel), meta: CategoriesDetailMetaModel(meta) };
};
