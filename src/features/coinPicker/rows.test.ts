import { findMisread } from '@/data/testing/spoilt';

import { isOffered, readChooseAssets } from './models';
import { buildListRows, buildSectionRows, type ChooseListState } from './rows';

const listOf = (count: number, state: Partial<ChooseListState> = {}): ChooseListState => ({
  assets: readChooseAssets(Array.from({ length: count }, (_, index) => ({ id: index + 1, slug: 'coin' }))),
  loading: false,
  failed: false,
  ...state,
});

const keysOf = (rows: { key: string }[]) => rows.map(({ key }) => key);

test('the overview shows the start of every kind and what went wrong', () => {
  const rows = buildSectionRows(['crypto', 'gold', 'fiat'], {
    crypto: listOf(0),
    gold: listOf(7),
    fiat: listOf(0, { failed: true }),
  });
  expect(keysOf(rows)).toEqual(['gold-header', 'gold-1', 'gold-3', 'gold-5', 'fiat-header', 'fiat-error']);
  expect(rows[0]).toMatchObject({ viewAll: true, first: true });
  expect(rows[4]).toMatchObject({ viewAll: false, first: false });
  expect(keysOf(buildSectionRows(['crypto'], { crypto: listOf(0), gold: listOf(1), fiat: listOf(1) }))).toEqual([
    'empty',
  ]);
});

test.each([
  ['loading', listOf(0, { loading: true }), 6],
  ['failed', listOf(0, { failed: true }), 1],
  ['empty', listOf(0), 1],
  ['of three assets', listOf(3), 2],
])('a list %s', (_case, state, count) => {
  const keys = keysOf(buildListRows('gold', state));
  expect(keys).toHaveLength(count);
  expect(new Set(keys).size).toBe(count);
});

test('offers what can be bought', () => {
  const rows = [
    { id: 1, slug: 'bitcoin' },
    { id: '2', slug: 'gold-18', type: 'commodity', toman: '100' },
    { id: 3, slug: 'coin-premium', type: 'commodity', toman: 100 },
    { id: 4, slug: 'silver', type: 'commodity', toman: 0 },
    { id: 5, slug: 'ir-toman', type: 'fiat', toman: 1 },
    { id: 6, slug: 'euro', type: 'fiat', toman: 100 },
    { id: 0, slug: 'none' },
    { id: 7 },
    null,
  ];
  expect(
    readChooseAssets(rows)
      .filter(isOffered)
      .map(({ id, kind }) => [id, kind]),
  ).toEqual([
    [1, 'crypto'],
    [2, 'gold'],
    [6, 'fiat'],
  ]);
});

test('a spoilt row costs only itself', () => {
  const gold = { id: 2, slug: 'gold-18', name: 'Gold', fa_symbol: 'طلا', type: 'commodity', toman: 100 };
  expect(findMisread(readChooseAssets, [gold])).toEqual([]);
});
