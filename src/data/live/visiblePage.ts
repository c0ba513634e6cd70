import type { CoinModel } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';

export type CoinRow = { id: Numeric } & Partial<Omit<CoinModel, 'id'>>;

/** Sponsored rows and coins without market data have no live price. */
export const hasLivePrice = ({ id, deprecated, banner_destination }: CoinRow) =>
  !banner_destination && !deprecated && Number.isSafeInteger(Number(id)) && Number(id) > 0;

type Options = {
  coins: readonly CoinRow[];
  contentOffsetY: number;
  viewportHeight: number;
  itemHeight: number;
  pageSize: number;
  headerHeight?: number;
};

/** The fixed block of rows (0 to 49, 50 to 99, …) that holds the row at the viewport's centre. */
export const getVisiblePage = (options: Options) => {
  const { coins, contentOffsetY, viewportHeight, itemHeight, pageSize, headerHeight = 0 } = options;
  if (!coins.length || itemHeight <= 0 || pageSize <= 0) return { pageIndex: 0, coinIds: [] };
  const firstRow = Math.floor(Math.max(0, contentOffsetY - headerHeight) / itemHeight);
  const rowsInView = Math.max(1, Math.ceil(viewportHeight / itemHeight));
  const centreRow = Math.min(firstRow + Math.floor((rowsInView - 1) / 2), coins.length - 1);
  const pageIndex = Math.floor(centreRow / pageSize);
  const page = coins.slice(pageIndex * pageSize, (pageIndex + 1) * pageSize);
  return { pageIndex, coinIds: [...new Set(page.filter(hasLivePrice).map(({ id }) => Number(id)))] };
};
