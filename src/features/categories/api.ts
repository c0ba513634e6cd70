import { readCoins } from '@/data/coins/coin';
import { Get } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readRows } from '@/data/requests/readers';

import { CategoriesDetailMetaModel, readCategory } from './models';

type Page = { page: number; sort?: string };

export const apiGetCategories = async ({ page, sort, signal }: Page & { signal?: AbortSignal }) => {
  const query = { page, ...(sort && { sort }) };
  const options = { url: '/market/categories', query, isPublic: true, signal };
  const { data } = await Get(options).promise;
  if (!Array.isArray(data)) throw new Error('Invalid category response');
  return readRows(data, readCategory);
};

export const apiGetCategoryDetail = async ({ categoryId, page, sort }: Page & { categoryId: number }) => {
  const url = `/market/categories/${pathSegment(categoryId)}`;
  const query = { page, ...(sort && { sort }) };
  const { data, meta } = await Get({ url, query, isPublic: true, hasPrices: true }).promise;
  return { items: readCoins(data), meta: CategoriesDetailMetaModel(meta) };
};
