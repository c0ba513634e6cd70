import { applyAdvancedDraft, completeAdvancedDraft, createAdvancedDraft, resetAdvancedDraft } from './advancedDraft';
import { resolveMarketListConfig } from './resolveConfig';
import { createList } from './testing';

const { config, initial } = createList();
const draft = createAdvancedDraft(config, initial);
const apply = (ranges: Record<string, [string, string]>) => {
  const texts = Object.entries(ranges).map(([key, [min, max]]) => [key, { min, max }]);
  return applyAdvancedDraft(config, initial, { ...draft, ranges: { ...draft.ranges, ...Object.fromEntries(texts) } });
};

it.each([
  ['MarketCap', '۱۲٬۵۰۰', ' ', { min: 12500 }],
  ['MarketCap', ' 1,000.5 ', '99,500,000', { min: 1000.5, max: 99500000 }],
  ['PriceChange', '−3', '.5', { min: -3, max: 0.5 }],
  ['PriceChange', '', '2,5', { max: 2.5 }],
  ['Rank', '1', '12.', { min: 1, max: 12 }],
])('%s goes from "%s" to "%s"', (field, min, max, range) => {
  expect(apply({ [field]: [min, max] })).toEqual({ state: { ...initial, values: { [field]: range } } });
});

it.each([
  ['MarketCap', '12', '٫5e', 'max', 'invalid'],
  ['PriceChange', '1e3', '', 'min', 'invalid'],
  ['PriceChange', '+5', '.', 'min', 'invalid'],
  ['Rank', '0', '', 'min', 'invalid'],
  ['Rank', '', '2.5', 'max', 'invalid'],
  ['Dominance', '', '101', 'max', 'invalid'],
  ['Rank', '200', '100', 'min', 'order'],
])('%s cannot go from "%s" to "%s"', (field, min, max, edge, kind) => {
  expect(apply({ [field]: [min, max] })).toEqual({ error: { field, edge, kind } });
});

it('gives back what it was made from, however small or large', () => {
  const state = { ...initial, values: { MarketCap: { min: 1e-7, max: 3e21 }, tag: 'memes' } };
  expect(applyAdvancedDraft(config, state, createAdvancedDraft(config, state))).toEqual({ state });
});

it('clears the filters, but not what the toolbar shows', () => {
  const chosen = { selects: { tag: 'memes', period: '7d' }, ranges: { Rank: { min: 'x', max: '' } } };
  const state = { sort: 'volume_desc', values: { tag: 'defi', MarketCap: { min: 1 } } };
  expect(applyAdvancedDraft(config, state, resetAdvancedDraft(config, chosen))).toEqual({
    state: { sort: 'volume_desc', values: { period: '7d' } },
  });
});

it('keeps the filters that were not known when the screen opened', () => {
  const state = { ...initial, values: { tag: 'memes', period: '7d' } };
  const early = createAdvancedDraft(resolveMarketListConfig(undefined), state);
  expect(applyAdvancedDraft(config, state, completeAdvancedDraft(config, state, early))).toEqual({ state });
});
