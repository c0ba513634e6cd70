import { readTime } from '@/core/dates/dates';
import type { CoinDetailModel, CoinModel } from '@/data/coins/coin';
import type { MarketKind } from '@/data/coins/marketKind';
import { type Numeric, readFigure } from '@/data/coins/numeric';
import { readList } from '@/data/requests/readers';

import type { ChartTypes } from './kinds';

type Sent = Numeric | null;

/**
 * A row of a history. The value is in dollars, or the figure itself in charts of shares, supplies and indices; the rate
 * is a dollar's price in Toman, which the dollar chart draws.
 */
export type ChartHistoryPoint = readonly [time: Numeric, value?: Sent, tomanPerDollar?: Sent, inBitcoin?: Sent];

const readPoint = (row: unknown): ChartHistoryPoint | undefined => {
  if (!Array.isArray(row) || Number.isNaN(readTime(row[0]))) return undefined;
  const [time, value, tomanPerDollar, inBitcoin] = row.map(readFigure);
  if (time === undefined) return undefined;
  return row.length > 2 ? [time, value, tomanPerDollar, inBitcoin] : [time, value];
};

export const readChartHistory = (rows: unknown) => readList(rows, readPoint);

/** The currency a chart is drawn in: 1 US dollars, 2 Toman, 3 Bitcoin. */
export type BasePriceId = number;

export type ChartSeries = {
  color: string;
  /** In any order. */
  history: readonly ChartHistoryPoint[];
  /** The asset that a line of the dominance chart stands for. */
  info?: { logo?: string; symbol?: string };
};

export type ChartCoin = CoinModel | CoinDetailModel;

/** What the chart's header reads of a portfolio. */
export type ChartPortfolio = {
  id?: Numeric;
  /** Of the figures, in milliseconds. */
  valuedAt?: number;
  value_usd?: Sent;
  value_irt?: Sent;
  pnl_usd?: Sent;
  pnl_irt?: Sent;
  total_spent_usd?: Sent;
};

type ChartFrame = {
  /** "circle" shows the allocation of a portfolio in place of its line. */
  shape: 'line' | 'circle';
  /** Of header, plot and footer together; the window's when absent. */
  height?: number;
  width?: number;
  headerHeight?: number;
  footerHeight?: number;
  /** What a coin's chart shows (`TCoinDetailChartArray`); empty for prices. */
  category?: string;
  /** The chosen entry of `frames`. */
  range?: string;
  rangeIndex?: number;
  charts: readonly ChartSeries[];
};

export type CoinChart = ChartFrame & { type: typeof ChartTypes.CoinType; item?: ChartCoin; marketKind?: MarketKind };
export type PortfolioChart = ChartFrame & { type: typeof ChartTypes.PortfolioType; item?: ChartPortfolio };
type IndexChart = ChartFrame & {
  type: Exclude<
    (typeof ChartTypes)[keyof typeof ChartTypes],
    typeof ChartTypes.CoinType | typeof ChartTypes.PortfolioType
  >;
};

export type ChartDescriptor = CoinChart | PortfolioChart | IndexChart;

/** What a chart says that has nothing to show. */
export type EmptyChartState = {
  show: boolean;
  basePriceIndex?: BasePriceId;
  emptyText?: string;
  tryAgain?: () => void;
};

/** A point of a drawn line with everything that headers and marks say about it. */
export type ChartPoint = {
  /** Its place on the plot. */
  readonly x: number;
  readonly y: number;
  readonly time: number;
  readonly usdPriceNumber: number;
  readonly usdPrice: string;
  readonly tomanPriceNumber: number;
  readonly tomanPrice: string;
  /** What a dollar cost in Toman. */
  readonly dollar: string;
  readonly btcChange: string;
  /** The drawn value of a coin's chart, whatever it shows. */
  readonly valueY: string;
  /** The same with all its digits. */
  readonly exactValueY: string;
  /** Since the first point; in the dominance chart the share itself. */
  readonly percentChangeNumber: number;
  readonly percentChange: string;
  readonly tomanPercentChangeNumber: number;
  readonly tomanPercentChange: string;
};

export type ChartPath = Pick<ChartSeries, 'color' | 'info'> & {
  basePriceIndex: BasePriceId;
  points: readonly ChartPoint[];
  minObj?: ChartPoint;
  maxObj?: ChartPoint;
};

/** A colour for the values in a range, both ends included. */
export type ColorBand = { name: string; fa_name: string; color: string; range: readonly [number, number] };

type Sources<Model> = { [Field in keyof Model]?: Model[Field] | null };

/** What a portfolio's header says of its value; it follows the finger. */
export type ChartPointHeaderDynamicModel = { usdPrice: string; tomanPrice: string };

export const ChartPointHeaderDynamicModel = (
  source?: Sources<ChartPointHeaderDynamicModel> | null,
): ChartPointHeaderDynamicModel => ({
  usdPrice: source?.usdPrice ?? '',
  tomanPrice: source?.tomanPrice ?? '',
});

/** What it says of the profit or loss. */
export type ChartPointHeaderStaticModel = {
  usdPrice: string;
  tomanPrice: string;
  percentChange: string;
  usdPriceNumber: number;
  tomanPriceNumber: number;
  percentChangeNumber: number;
};

export const ChartPointHeaderStaticModel = (
  source?: Sources<ChartPointHeaderStaticModel> | null,
): ChartPointHeaderStaticModel => ({
  usdPrice: source?.usdPrice ?? '',
  tomanPrice: source?.tomanPrice ?? '',
  percentChange: source?.percentChange ?? '',
  usdPriceNumber: source?.usdPriceNumber ?? 0,
  tomanPriceNumber: source?.tomanPriceNumber ?? 0,
  percentChangeNumber: source?.percentChangeNumber ?? 0,
});
