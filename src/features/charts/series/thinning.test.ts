/*
 * Checks which rows the thinning of a chart's history keeps, that a lone spike survives it, and
 * which of several rows with one time counts.
 */
import { ChartTypes } from '../kinds';
import { downsampleChartHistory } from './thinning';

/**
 * Times are positions plus one, taken back at the end, so the result lists the positions that were
 * kept.
 */
const keep = (values: number[], width: number) =>
  downsampleChartHistory({
    history: values.map((value, index) => [index + 1, value]),
    basePriceIndex: 1,
    chartType: ChartTypes.CoinType,
    width,
  }).map(({ time }) => time - 1);

// In the first case a width of 3 allows 6 rows: both ends, and two each from positions 1 to 4 and
// 5 to 8.
test.each([
  ['the latest of equal highs', [5, 3, 8, 8, 1, 4, 4, 9, 2, 6], 3, [0, 3, 4, 7, 8, 9]],
  ['both ends of a level stretch', [5, 7, 7, 7, 7, 7, 1], 1.75, [0, 1, 5, 6]],
  ['a history that fits', [3, 1, 2], 1, [0, 1, 2]],
])('thinning keeps %s', (_, values, width, kept) => {
  expect(keep(values, width)).toEqual(kept);
});

test('a single spike in a long history survives', () => {
  const values = Array.from({ length: 10_000 }, () => 1);
  values[7777] = 99;
  const kept = keep(values, 390);
  expect(kept.length).toBeLessThanOrEqual(780);
  expect(kept).toContain(7777);
});

test('of the rows with one time the last one counts, wherever it stands', () => {
  const history = [
    [2, 20],
    [1, 10],
    [2, 21],
    [3, 30],
  ];
  const kept = downsampleChartHistory({ history, basePriceIndex: 1, chartType: ChartTypes.CoinType, width: 300 });
  expect(kept.map(({ value }) => value)).toEqual([10, 21, 30]);
});
