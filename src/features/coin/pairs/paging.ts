import { dedupeById } from '@/data/cache/paging';

import type { CoinPairsPage } from './api';

/** Prices move while people scroll, so a market may come again on a later page. */
export const mergeCoinPairPages = (pages: CoinPairsPage[]) => dedupeById(pages.flatMap(({ items }) => items));

export const getCoinPairsNextPage = (last: CoinPairsPage, pages: CoinPairsPage[], lastPage: number) =>
  mergeCoinPairPages(pages).length < last.count ? lastPage + 1 : undefined;
