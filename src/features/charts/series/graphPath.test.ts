import { ChartTypes } from '../kinds';
import type { ChartHistoryPoint } from '../models';
import { createGraphPaths } from './graphPath';

const DAY = 86_400_000;

const draw = (
  histories: ChartHistoryPoint[][],
  options: Partial<Omit<Parameters<typeof createGraphPaths>[0], 'charts'>> = {},
) =>
  createGraphPaths({
    charts: histories.map((history) => ({ color: '#000000', history })),
    chartType: ChartTypes.CoinType,
    basePriceIndex: 1,
    width: 100,
    height: 100,
    ...options,
  });

const rowsOf = (...values: number[]): ChartHistoryPoint[] => values.map((value, day) => [day * DAY, value, '2', '0.5']);

test('a line fills the width and stays between its marks', () => {
  const [line] = draw([rowsOf(5, 10, 0, 5)]);
  expect(line?.points.map(({ x }) => Math.round(x))).toEqual([0, 33, 67, 100]);
  expect(line?.maxObj).toBe(line?.points[1]);
  expect(line?.minObj).toBe(line?.points[2]);
  expect(line!.maxObj!.y).toBeGreaterThan(0);
  expect(line!.minObj!.y).toBeLessThan(100);
});

test.each([
  ['one point', rowsOf(7), [50]],
  ['a flat line', rowsOf(7, 7, 7), [0, 50, 100]],
])('%s lies at half the height', (_, history, xs) => {
  const [line] = draw([history]);
  expect(line?.points.map(({ x }) => x)).toEqual(xs);
  expect(new Set(line?.points.map(({ y }) => y)).size).toBe(1);
  expect(line?.minObj).toBe(line?.maxObj);
});

test('lines of different times share one scale', () => {
  const [long, late] = draw([rowsOf(10, 20, 30), [[DAY, 20]]], { chartType: ChartTypes.DominanceType });
  expect(late?.points[0]).toMatchObject({ x: 50, y: long?.points[1]?.y });
});

test('rows that cannot be drawn are left out, the others come in order of time', () => {
  const history = [
    [3, 30, ''],
    [1, '10', '2'],
    [2, null, '2'],
    ['', 5, '2'],
  ] as ChartHistoryPoint[];
  expect(draw([history])[0]?.points.map(({ usdPriceNumber }) => usdPriceNumber)).toEqual([10, 30]);
  expect(draw([history], { basePriceIndex: 2 })[0]?.points.map(({ tomanPriceNumber }) => tomanPriceNumber)).toEqual([
    20,
  ]);
  expect(draw([undefined as unknown as ChartHistoryPoint[]])[0]?.points).toEqual([]);
});

test('the change follows the chosen currency of a coin only', () => {
  const history = [
    [0, 100, 10, 1],
    [1, 110, 20, 3],
  ] as const;
  const getChange = (chartType: typeof ChartTypes.CoinType | typeof ChartTypes.DollarType, basePriceIndex: number) =>
    draw([[...history]], { chartType, basePriceIndex })[0]?.points[1]?.percentChangeNumber;
  expect(getChange(ChartTypes.CoinType, 1)).toBeCloseTo(10);
  expect(getChange(ChartTypes.CoinType, 2)).toBeCloseTo(120);
  expect(getChange(ChartTypes.CoinType, 3)).toBeCloseTo(200);
  expect(getChange(ChartTypes.DollarType, 2)).toBeCloseTo(100);
  expect(draw([rowsOf(0, 5)])[0]?.points[1]?.percentChangeNumber).toBe(0);
  expect(draw([rowsOf(-3)], { chartType: ChartTypes.DominanceType })[0]?.points[0]?.percentChangeNumber).toBe(3);
});

test.each([
  ['', '$45.2'],
  ['dominance', '45.2%'],
  ['circulating_supply', '45.2'],
])('the figure of the category "%s" reads %s', (category, text) => {
  expect(draw([rowsOf(45.2)], { category })[0]?.points[0]?.valueY).toBe(text);
});
