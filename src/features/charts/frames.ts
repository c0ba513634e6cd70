import type { CoinChartRange } from '@/data/coins/ranges';

export type Frame = { label: string; range: CoinChartRange; value: number };

/** The ranges of a chart; the labels are the same in both languages. */
export const frames: readonly Frame[] = [
  { label: '1D', range: '1d', value: 0 },
  { label: '7D', range: '7d', value: 1 },
  { label: '1M', range: '1m', value: 2 },
  { label: '3M', range: '3m', value: 3 },
  { label: '6M', range: '6m', value: 4 },
  { label: '1Y', range: '1y', value: 5 },
  { label: 'ALL', range: 'all', value: 6 },
];

/** The place of the range that was chosen last; the first one where none was. */
export const findFrameIndex = (range?: string) =>
  Math.max(
    0,
    frames.findIndex((frame) => frame.range === range),
  );
