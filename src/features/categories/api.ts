import { CoinModel, type CoinSource } from '@/data/coins/coin';
import { Get } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readList, readRecord } from '@/data/requests/readers';

import { normalizeCategoryPercentages } from './bullishShare';
import { CategoriesDetailMetaModel, type MarketCategory } from './models';

type Page = { page: number; sort?: string };

export const apiGetCategories = async ({ page, sort, signal }: Page & { signal?: AbortSignal }) => {
  const query = { page, ...(sort && { sort }) };
  const options = { url: '/market/categories', query, isPublic: true, signal };
  const { data } = await Get<(MarketCategory | null)[]>(options).promise;
  if (!Array.isArray(data)) throw new Error('Invalid category response');
  return data.filter((category) => category !== null).map(normalizeCategoryPercentages);
};

export const apiGetCategoryDetail = async ({ categoryId, page, sort }: Page & { categoryId: number }) => {
  const url = `/market/categories/${pathSegment(categoryId)}`;
  const { data, meta } = await Get({ url, query: { page, ...(sort && { sort }) }, isPublic: true }).promise;
  return { items: readList<CoinSource>(data).map(CoinModel), meta: CategoriesDetailMetaModel(readRecord(meta)) };
};
