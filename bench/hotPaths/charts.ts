/*
 * Times how chart history becomes points ready to draw, against a plain loop that only finds the
 * highest row of each bucket. Both work on the same 10,000 rows, 50 times per measured call.
 */
import { ChartTypes } from '@/features/charts/kinds';
import type { ChartHistoryPoint } from '@/features/charts/models';
import { createGraphPaths } from '@/features/charts/series/graphPath';

import { compare } from '../measure';

const ROWS = 10_000;
const WIDTH = 390;
const ROUNDS = 50;

/**
 * Rows a minute apart: time, a dollar price as a number, then two strings. The price is a slow
 * wave with a small sawtooth of 0 to 320 on top.
 */
const history: ChartHistoryPoint[] = Array.from({ length: ROWS }, (_, index) => [
  1_700_000_000_000 + index * 60_000,
  60_000 + 5000 * Math.sin(index / 300) + (index % 17) * 20,
  '118250.5',
  '1',
]);

const prepare = (basePriceIndex: number) => () => {
  const [line] = createGraphPaths({
    charts: [{ color: '#000000', history }],
    chartType: ChartTypes.CoinType,
    basePriceIndex,
    width: WIDTH,
    height: 140,
  });
  if (!line?.points.length) throw new Error('Nothing was prepared');
};

const takeMaxima = () => {
  const maxima: ChartHistoryPoint[] = [];
  // Two buckets per pixel of width: 10,000 / 780 rounds up to 13 rows each, which makes 770
  // buckets, the last with only 3 rows.
  const size = Math.ceil(ROWS / (2 * WIDTH));
  for (let start = 0; start < ROWS; start += size) {
    let highest = history[start]!;
    for (let index = start; index < Math.min(start + size, ROWS); index++) {
      if (Number(history[index]![1]) > Number(highest[1])) highest = history[index]!;
    }
    maxima.push(highest);
  }
  if (!maxima.length) throw new Error('Nothing was found');
};

const repeat = (work: () => void) => () => {
  for (let round = 0; round < ROUNDS; round++) work();
};

export const measureCharts = () => {
  const plain = repeat(takeMaxima);
  compare('50 × 10,000 rows ready to draw in dollars', repeat(prepare(1)), 'highest of each bucket', plain);
  compare('50 × 10,000 rows ready to draw in Toman', repeat(prepare(2)), 'highest of each bucket', plain);
};
