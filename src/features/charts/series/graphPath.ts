/*
 * Turns the histories of a chart into lines that can be drawn. Each history is thinned to suit the
 * width of the plot, one scale is made from what is left of them all, and the remaining readings
 * become points with a place on that scale. The scale needs the bounds of the whole chart, so no
 * point can be placed before the last history has been thinned. Positions and changes are worked
 * out while the points are made; the texts come later, from the raw row and the plot that a point
 * holds on to.
 */
import { createFormatters, defaultFormatters } from '@/core/numbers/formatters';
import { calculatePercentChange } from '@/data/coins/ranges';
import { readNumber } from '@/data/requests/readers';

import { type ChartType, ChartTypes } from '../kinds';
import type { BasePriceId, ChartHistoryPoint, ChartPath, ChartPoint, ChartSeries } from '../models';
import { type ChartReading, downsampleChartHistory } from './thinning';
import { getChartPointValue } from './value';

/** Room above and below the lines for the marks of the highest and the lowest point. */
const MARGIN = { top: 22, bottom: 16 };

type Plot = {
  chartType: ChartType;
  basePriceIndex: BasePriceId;
  /** What a coin's chart shows; empty for prices. */
  category?: string;
  width: number;
  height: number;
};

/**
 * How the value of a listed category is written. A category that is not in this table is written
 * as usd by `valueKind`.
 */
const categoryKinds = {
  dominance: 'percent',
  volume_market_cap_ratio: 'percent',
  circulating_supply: 'number',
} as const;

const isListed = (category: string): category is keyof typeof categoryKinds => category in categoryKinds;

const portfolioFormatters = createFormatters({ precision: 'medium' });

/** Its texts are made when they are read: a line has hundreds of points, and a header shows one at a time. */
class GraphPoint implements ChartPoint {
  constructor(
    readonly x: number,
    readonly y: number,
    readonly time: number,
    readonly tomanPriceNumber: number,
    readonly percentChangeNumber: number,
    readonly tomanPercentChangeNumber: number,
    private readonly value: number,
    private readonly row: ChartHistoryPoint,
    private readonly plot: Plot,
  ) {}

  get usdPriceNumber() {
    return readNumber(this.row[1]) ?? 0;
  }

  get usdPrice() {
    // Column 1 of a dollar chart's row is written as toman, in spite of the getter's name; on the
    // other charts it is usd.
    return defaultFormatters.format(this.row[1], this.plot.chartType === ChartTypes.DollarType ? 'toman' : 'usd');
  }

  get tomanPrice() {
    const isPortfolio = this.plot.chartType === ChartTypes.PortfolioType;
    return (isPortfolio ? portfolioFormatters : defaultFormatters).format(this.tomanPriceNumber, 'toman');
  }

  get dollar() {
    return defaultFormatters.format(this.row[2], 'toman');
  }

  get btcChange() {
    return defaultFormatters.format(this.row[3], 'number');
  }

  private get valueKind() {
    const { category = '' } = this.plot;
    return isListed(category) ? categoryKinds[category] : 'usd';
  }

  get valueY() {
    return defaultFormatters.format(this.value, this.valueKind);
  }

  get exactValueY() {
    return defaultFormatters.format(this.value, this.valueKind, { precision: 'high' });
  }

  get percentChange() {
    return defaultFormatters.format(this.percentChangeNumber, 'percent');
  }

  get tomanPercentChange() {
    return defaultFormatters.format(this.tomanPercentChangeNumber, 'percent');
  }
}

/** Where times and values lie on the plot; all lines of a chart share it. */
const createScale = (lines: ChartReading[][], { width, height }: Plot) => {
  let [start, end, lowest, highest] = [Infinity, -Infinity, Infinity, -Infinity];
  for (const line of lines) {
    // Readings come in order of time, so the two ends of a line give its span. An empty line
    // leaves the bounds as they were.
    start = Math.min(start, line[0]?.time ?? start);
    end = Math.max(end, line.at(-1)?.time ?? end);
    for (const { value } of line) {
      if (value < lowest) lowest = value;
      if (value > highest) highest = value;
    }
  }
  const room = height - MARGIN.top - MARGIN.bottom;
  return {
    // When all readings share one time there is no span to divide by, so they go to the middle of
    // the width.
    x: (time: number) => (end > start ? ((time - start) / (end - start)) * width : width / 2),
    // Screen y grows downwards, so the highest value lies right below the top margin. With a
    // height of 138 the room is 100, and for values from 10 to 30 a value of 25 lies at 22 + 100 *
    // 5 / 20 = 47. A level chart takes half the room, which avoids a division by zero.
    y: (value: number) => MARGIN.top + room * (highest > lowest ? (highest - value) / (highest - lowest) : 0.5),
  };
};

/** What a point tells as its change since the first one. Only a coin's follows the chosen currency. */
const getChange = (reading: ChartReading, first: ChartReading, chartType: ChartType) => {
  // Dominance tells the value itself without its sign; the first reading plays no part in it.
  if (chartType === ChartTypes.DominanceType) return Math.abs(reading.value);
  if (chartType === ChartTypes.CoinType) return calculatePercentChange(reading.value, first.value) ?? 0;
  const column = chartType === ChartTypes.DollarType ? 2 : 1;
  return calculatePercentChange(reading.row[column], first.row[column]) ?? 0;
};

/**
 * Asks for price 2 whichever one the chart draws: column 1 times column 2, but column 2 alone on a
 * dollar chart. The result is undefined when a number it needs can't be read.
 */
const getToman = ({ row }: ChartReading, chartType: ChartType) =>
  getChartPointValue({ item: row, basePriceIndex: 2, chartType });

/** The lines of a chart, laid out and ready to be drawn. */
export const createGraphPaths = ({ charts, ...plot }: Plot & { charts: readonly ChartSeries[] }): ChartPath[] => {
  const { chartType, basePriceIndex } = plot;
  const lines = charts.map(({ history }) => downsampleChartHistory({ history, ...plot }));
  const scale = createScale(lines, plot);

  return lines.map((line, index) => {
    const [first] = line;
    // `first` is missing just for an empty line. The callback below does not run then, which is
    // why it may use `first!`.
    const firstToman = first && getToman(first, chartType);
    // These are positions in the line, not values. The strict comparisons keep the earliest of
    // equals: 5, 3, 3, 8, 8 gives lowest 1 and highest 3. For an empty line both stay 0, and
    // `minObj` and `maxObj` become undefined.
    let [lowest, highest] = [0, 0];
    const points = line.map((reading, at) => {
      if (reading.value < line[lowest]!.value) lowest = at;
      if (reading.value > line[highest]!.value) highest = at;
      const toman = getToman(reading, chartType);
      return new GraphPoint(
        scale.x(reading.time),
        scale.y(reading.value),
        reading.time,
        toman ?? 0,
        getChange(reading, first!, chartType),
        calculatePercentChange(toman, firstToman) ?? 0,
        reading.value,
        reading.row,
        plot,
      );
    });
    // `lines` was mapped from `charts`, so the same index finds the series a line came from.
    const { color, info } = charts[index]!;
    return { color, info, basePriceIndex, points, minObj: points[lowest], maxObj: points[highest] };
  });
};
