import { pageAddsNewKeys } from '@/data/cache/paging';
import { readNumber } from '@/data/requests/readers';
import { getPagedRowKey, type HomeMarketAsset, mergePages } from '@/features/coins';

import { hasNextMarketListPage, type MarketListRequest } from './request';

export type MarketListPage = {
  items: HomeMarketAsset[];
  /** How many rows the server sent, those that are not shown included. */
  rawLength: number;
};

const isAd = ({ banner_destination }: HomeMarketAsset) => Boolean(banner_destination);

/** The number of the next page; undefined at the end of the list, which some servers repeat for ever. */
export const getNextMarketListPage = (request: MarketListRequest, pages: MarketListPage[], lastPage: number) => {
  const last = pages.at(-1);
  if (!last || !hasNextMarketListPage(request, last.rawLength)) return undefined;
  const earlier = pages.slice(0, -1).map(({ items }) => items);
  if (last.items.length && !pageAddsNewKeys(last.items, earlier, getPagedRowKey)) return undefined;
  return request.max_pages && lastPage >= request.max_pages ? undefined : lastPage + 1;
};

/** Whether a page is worth a next one that nobody has scrolled to: advertisements alone could go on for ever. */
export const hasAssets = (page: MarketListPage | undefined) => Boolean(page?.items.some((row) => !isAd(row)));

export const flattenMarketListPages = (pages: MarketListPage[]) => mergePages(pages.map(({ items }) => items));

/** The rows in the order that the app makes itself. Ads keep their places; what has no value comes last. */
export const sortMarketListRows = ({ client_sort: sort }: MarketListRequest, rows: HomeMarketAsset[]) => {
  if (!sort) return rows;
  const sign = sort.direction === 'asc' ? 1 : -1;
  const sorted = rows
    .filter((row) => !isAd(row))
    .map((row) => ({ row, value: readNumber(Reflect.get(row, sort.field)) }))
    .sort((a, b) => {
      if (a.value === undefined || b.value === undefined) {
        return Number(a.value === undefined) - Number(b.value === undefined);
      }
      return sign * (a.value - b.value);
    })
    .values();
  return rows.map((row) => (isAd(row) ? row : (sorted.next().value?.row ?? row)));
};
