import type { ChartHistoryPoint } from './models';

const ROWS = 127;
const FIRST = Date.UTC(2010, 6, 5);
const STEP = 42 * 24 * 60 * 60 * 1000;

/** Rows for a chart that has none: they hold its frame and are never seen. */
export const placeholderChartHistory: { status: string; data: readonly ChartHistoryPoint[] } = {
  status: 'success',
  data: Array.from({ length: ROWS }, (_, index) => [FIRST + index * STEP, 100 + index, '1000', '1'] as const),
};
