import type { InfiniteData } from '@tanstack/react-query';

import { readCachedJson, writeCachedJson } from '@/data/cache/snapshots';
import type { MarketKind } from '@/data/coins/marketKind';
import { readNumber, readRecord } from '@/data/requests/readers';
import { normalizeHomeMarketAssets } from '@/features/coins';

import type { MarketListRequest } from './request';
import type { MarketListPage } from './rows';

const getStorageKey = (kind: MarketKind) => `market_list_page_one_v1:${kind}`;

const getRequestId = ({ endpoint, query }: MarketListRequest) => JSON.stringify([endpoint, query]);

/** Keeps the first page of the list that was shown last, so that the next visit begins with rows. */
export const writeMarketListSnapshot = (kind: MarketKind, request: MarketListRequest, page: MarketListPage) =>
  writeCachedJson(getStorageKey(kind), { request: getRequestId(request), ...page });

/** The kept page, if it belongs to the request. */
export const readMarketListSnapshot = (
  kind: MarketKind,
  request: MarketListRequest,
): InfiniteData<MarketListPage, number> | undefined => {
  const { request: id, items, rawLength } = readRecord(readCachedJson(getStorageKey(kind)));
  if (id !== getRequestId(request) || !Array.isArray(items)) return undefined;
  const page = { items: normalizeHomeMarketAssets(items, kind), rawLength: readNumber(rawLength) ?? items.length };
  return { pages: [page], pageParams: [1] };
};
