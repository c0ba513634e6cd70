import type { MarketKind } from '@/data/coins/marketKind';
import { readNumber } from '@/data/requests/readers';
import { getHomeMarketChange, type HomeMarketAsset, mergePages } from '@/features/coins';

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

const changeField = /^price_change_percent_(?:irt_)?(.+)$/;

/** The rows in the order that the app makes itself, by change as they show it. Ads keep their places; what has no value comes last. */
export const sortMarketListRows = (
  { client_sort: sort }: MarketListRequest,
  rows: HomeMarketAsset[],
  kind: MarketKind,
) => {
  if (!sort) return rows;
  const [, period] = changeField.exec(sort.field) ?? [];
  const read = (row: HomeMarketAsset) =>
    period ? getHomeMarketChange(row, kind, period) : readNumber(Reflect.get(row, sort.field));
  const sign = sort.direction === 'asc' ? 1 : -1;
  const sorted = rows
    .filter((row) => !isAd(row))
    .map((row) => ({ row, value: read(row) }))
    .sort((a, b) => {
      if (a.value === undefined || b.value === undefined) {
        return Number(a.value === undefined) - Number(b.value === undefined);
      }
      return sign * (a.value - b.value);
    })
    .values();
  return rows.map((row) => (isAd(row) ? row : (sorted.next().value?.row ?? row)));
};
