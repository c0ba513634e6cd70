import { buildIndexSeries, getLatestShare } from './indices';

test('every asset of the dominance chart finds its own history', () => {
  const meta = {
    dominance: [
      { id: 1, name: 'Bitcoin', color: ' #f7931a ' },
      { name: 'others', color: ' ' },
      { id: 2, name: 'Ethereum' },
    ],
  };
  const texts = { fa_name: '', symbol: '', logo: '' };
  const data = [null, { others: [[1000, 41]] }, { 1: [[1000, 59]] }, { 2: 'none' }];
  expect(buildIndexSeries({ data, meta }, 'dominance', 'blue')).toEqual([
    { info: { ...texts, id: 1, name: 'Bitcoin', color: '#f7931a' }, color: '#f7931a', history: [[1000, 59]] },
    { info: { ...texts, name: 'others', color: '' }, color: 'blue', history: [[1000, 41]] },
    { info: { ...texts, id: 2, name: 'Ethereum', color: '' }, color: 'blue', history: [] },
  ]);
});

test('the mood comes as records or as rows', () => {
  const data = [{ timestamp: 1000, value: 40 }, [2000, 41], null];
  const [series] = buildIndexSeries({ data, meta: {} }, 'fear-and-greed', 'blue');
  expect(series?.history).toEqual([
    [1000, 40],
    [2000, 41],
  ]);
});

test('the latest share is that of the latest time, the later row of two', () => {
  const rows = [
    [2000, 52],
    [2000, '53'],
    [1000, 50],
    [3000, null],
    [null, 1],
  ];
  expect(getLatestShare(rows as never)).toBe(53);
  expect(getLatestShare([])).toBeNull();
});
