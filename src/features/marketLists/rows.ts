import { readNumber } from '@/data/requests/readers';
import { type HomeMarketAsset, mergePages } from '@/features/coins';

import { hasNextMarketListPage, type MarketListRequest } from './request';

export type MarketListPage = {
  items: HomeMarketAsset[];
  /** How many rows the server sent, those that are not shown included. */
  rawLength: number;
};

const isAd = ({ banner_destination }: HomeMarketAsset) => Boolean(banner_destination);

/** The number of the next page; undefined at the end of the list. */
export const getNextMarketListPage = (request: MarketListRequest, last: MarketListPage, lastPage: number) =>
  hasNextMarketListPage(request, last.rawLength) && lastPage < (request.max_pages || Infinity)
    ? lastPage + 1
    : undefined;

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
