import { readNumber } from '@/data/requests/readers';

import type { ChartType } from '../kinds';
import type { BasePriceId, ChartHistoryPoint } from '../models';
import { getChartPointValue } from './value';

/** A usable row of a history. */
export type ChartReading = { time: number; value: number; row: ChartHistoryPoint };

type Options = { history: unknown; basePriceIndex: BasePriceId; chartType: ChartType; width: number };

const readHistory = ({ history, basePriceIndex, chartType }: Options) => {
  const readings: ChartReading[] = [];
  if (!Array.isArray(history)) return readings;
  let last = -Infinity;
  let isInOrder = true;
  for (const row of history as ChartHistoryPoint[]) {
    const time = readNumber(row[0]);
    const value = getChartPointValue({ item: row, basePriceIndex, chartType });
    if (time === undefined || value === undefined) continue;
    if (time <= last) isInOrder = false;
    last = time;
    readings.push({ time, value, row });
  }
  if (isInOrder) return readings;
  // of two rows with the same time the later one has replaced the other
  return readings.sort((a, b) => a.time - b.time).filter(({ time }, index, sorted) => time !== sorted[index + 1]?.time);
};

/**
 * The usable rows in order of time, about two for each point of the plot's width. The ends stay, and of each stretch
 * between them the lowest and the highest value, so that every spike survives.
 */
export const downsampleChartHistory = (options: Options) => {
  const readings = readHistory(options);
  const count = readings.length;
  const target = Math.max(3, Math.round(Math.max(1, options.width) * 2));
  if (count <= target) return readings;

  const buckets = Math.max(1, Math.floor((target - 2) / 2));
  const step = (count - 2) / buckets;
  const kept = [readings[0]!];
  for (let bucket = 0; bucket < buckets; bucket++) {
    const start = Math.floor(1 + bucket * step);
    const end = Math.min(count - 1, Math.floor(1 + (bucket + 1) * step));
    let lowest = start;
    let highest = start;
    for (let index = start + 1; index < end; index++) {
      const { value } = readings[index]!;
      if (value < readings[lowest]!.value) lowest = index;
      if (value >= readings[highest]!.value) highest = index;
    }
    kept.push(readings[Math.min(lowest, highest)]!);
    if (lowest !== highest) kept.push(readings[Math.max(lowest, highest)]!);
  }
  kept.push(readings[count - 1]!);
  return kept;
};
