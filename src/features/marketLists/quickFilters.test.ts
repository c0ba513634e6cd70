/*
 * Presses chips on a sample list and checks the state that results and the chip that is then
 * selected. The two are tested together because a press first asks which chip is active, and that
 * decides whether the order is reset.
 */
import { applyQuickFilter, getActiveQuickFilterId } from './quickFilters';
import { createList } from './testing';

const { config, initial } = createList();
/**
 * Presses the chips from left to right, each on the state that the one before left behind.
 */
const press = (state: typeof initial, ...ids: string[]) =>
  ids.reduce((next, id) => applyQuickFilter(config, next, id), state);
/**
 * The state holds the unfilled template, so this chip stays selected when the period changes.
 */
const gainers = 'price_change_{period}_desc';
/**
 * An order that no pressed chip has set, as if chosen in the toolbar.
 */
const byVolume = { ...initial, sort: 'volume_desc' };

// "gainers" brought its own order, so leaving it for "memes" restores "rank_asc". "volume_desc"
// came from elsewhere and survives, and because it is not the default order, "all" is not selected
// after the tag is taken back.
it.each([
  ['a sort, then a category: back to the usual order', initial, ['gainers', 'memes'], 'rank_asc', 'memes', 'memes'],
  ['an order of the toolbar stays', byVolume, ['memes', 'top100'], 'volume_desc', 'top-100', 'top100'],
  ['the selected chip takes its filter back', initial, ['memes', 'memes'], 'rank_asc', undefined, 'all'],
  ['and leaves the order alone', byVolume, ['memes', 'memes'], 'volume_desc', undefined, undefined],
  ['the clearing chip', initial, ['gainers', 'all'], 'rank_asc', undefined, 'all'],
  ['an unknown chip', byVolume, ['gone'], 'volume_desc', undefined, undefined],
])('%s', (_case, start, ids, sort, tag, active) => {
  const state = press(start, ...ids);
  expect(state).toEqual({ sort, values: tag ? { tag } : {} });
  expect(getActiveQuickFilterId(config, state)).toBe(active);
});

// In the first case both "gainers" and "memes" match, and the category wins over the order. In the
// last one the tag is at its default, but the range still holds rows back, so the clearing chip is
// not selected either.
it.each([
  [{ sort: gainers, values: { tag: 'memes' } }, 'memes'],
  [{ sort: gainers, values: { period: '7d' } }, 'gainers'],
  [{ sort: 'rank_asc', values: { tag: 'defi' } }, undefined],
  [{ sort: 'rank_asc', values: { tag: '', MarketCap: { min: 1 } } }, undefined],
])('selects the chip that says what %j shows', (state, active) => {
  expect(getActiveQuickFilterId(config, state)).toBe(active);
});

it('shows all again, whatever the filter page holds back, in the chosen order and period', () => {
  const filtered = { sort: 'volume_desc', values: { period: '7d', MarketCap: { min: 1 } } };
  // The range goes though no chip sets it, while the period stays, as it changes what a column
  // shows and not which rows are there.
  expect(press(filtered, 'all')).toEqual({ sort: 'volume_desc', values: { period: '7d' } });
});
