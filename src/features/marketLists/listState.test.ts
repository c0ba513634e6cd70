import { getSelectedOptionLabel } from './choices';
import {
  countActiveAdvancedFilters,
  fillTemplate,
  getRowChangePeriod,
  keepUnknownChoices,
  sanitizeMarketListState,
  setFieldValue,
} from './listState';
import { resolveMarketListConfig } from './resolveConfig';
import { getHeaderColumnLabel, getSortLabel, toggleHeaderSort } from './sorts';
import { createList } from './testing';

const { config, initial } = createList();

it.each([
  [{ tag: 'memes' }, { tag: 'memes' }],
  [{ tag: 'gone', nothing: 'x', constructor: 'x' }, {}],
  [{ Rank: { min: 0, max: 100 } }, { Rank: { max: 100 } }],
  [{ Rank: { min: 1.5 } }, {}],
  [{ Rank: { min: 300, max: 100 } }, {}],
  [{ Rank: 'x', MarketCap: { min: '5' }, tag: { min: 1 } }, {}],
])('keeps of the stored values %j what still fits', (values, kept) => {
  expect(sanitizeMarketListState(config, { sort: 'volume_desc', values })).toEqual({
    sort: 'volume_desc',
    values: kept,
  });
});

it('keeps choices that the remote configuration will know, whatever is changed before it comes', () => {
  const early = resolveMarketListConfig(undefined);
  const stored = { sort: 'rank_asc', values: { tag: 'memes', period: '7d' } };
  const changed = setFieldValue(early, sanitizeMarketListState(early, stored), 'MarketCap', { min: 5 });
  const kept = keepUnknownChoices(early, stored, changed);
  expect(sanitizeMarketListState(config, kept).values).toEqual({ ...stored.values, MarketCap: { min: 5 } });
});

it.each([[undefined], ['x'], [{ sort: 7, values: [] }], [{ sort: 'gone' }]])('starts anew from %j', (stored) => {
  expect(sanitizeMarketListState(config, stored)).toEqual({ sort: 'rank_asc', values: {} });
});

it('keeps no value that is the default', () => {
  const changed = setFieldValue(config, initial, 'period', '7d');
  expect(changed.values).toEqual({ period: '7d' });
  expect(setFieldValue(config, changed, 'period', '24h').values).toEqual({});
  expect(setFieldValue(config, initial, 'Rank', {}).values).toEqual({});
  expect(setFieldValue(config, initial, 'nothing', 'x')).toBe(initial);
});

it('counts the filters that the toolbar does not show', () => {
  const state = { ...initial, values: { period: '7d', MarketCap: { min: 1 }, tag: 'defi' } };
  expect(countActiveAdvancedFilters(config, state)).toBe(2);
});

it('fills templates with the period, also while it cannot be chosen yet', () => {
  const early = resolveMarketListConfig(undefined);
  const state = { ...initial, values: { period: '7d' } };
  expect(fillTemplate('price_change_{period}_desc', config, state)).toBe('price_change_7d_desc');
  expect(getHeaderColumnLabel(config, state, 'change', 'fa')).toBe('7d %');
  expect(fillTemplate('price_change_{period}_desc', early, initial)).toBe('price_change__desc');
  expect(getHeaderColumnLabel(early, initial, 'change', 'fa')).toBe('24h %');
  expect(getRowChangePeriod(early, initial)).toBe('24h');
});

const pressColumn = (id: 'change' | 'name', times: number) =>
  Array.from({ length: times }).reduce<typeof initial>((state) => toggleHeaderSort(config, state, id), initial).sort;

it('turns the order round at the second press of a column', () => {
  expect([1, 2, 3].map((times) => pressColumn('change', times))).toEqual([
    'price_change_{period}_desc',
    'price_change_{period}_asc',
    'price_change_{period}_desc',
  ]);
  expect(pressColumn('name', 1)).toBe('name_asc');

  const gold = createList('gold');
  expect(toggleHeaderSort(gold.config, gold.initial, 'name')).toBe(gold.initial);
});

it.each([
  ['market_cap_desc', 'Market cap'],
  ['name_asc', 'Asset ↑'],
  ['gone', 'Market rank'],
])('says how the list is sorted: %s', (sort, label) => {
  expect(getSortLabel(config, { ...initial, sort }, 'en')).toBe(label);
});

it('says what is chosen', () => {
  expect(getSelectedOptionLabel(config, initial, 'period', 'en')).toBe('24h');
  expect(getSelectedOptionLabel(config, initial, 'Rank', 'en')).toBe('');
});
