import {
  clearAdvancedFilters,
  countActiveAdvancedFilters,
  getFieldValue,
  isFieldActive,
  setFieldValue,
  setSort,
} from './listState';
import type { FieldValue, MarketListConfig, MarketListQuickFilter, MarketListState } from './models';
import { getField } from './parseConfig';

const isEqual = (a: FieldValue | undefined, b: FieldValue | undefined) => {
  if (typeof a !== 'object' || typeof b !== 'object') return a === b;
  return a.min === b.min && a.max === b.max;
};

const setsNothing = ({ set }: MarketListQuickFilter) => !Object.keys(set).length;

const getControlledKeys = ({ quick_filters }: MarketListConfig) => [
  ...new Set(quick_filters.flatMap(({ set }) => Object.keys(set))),
];

/** Whether nothing holds rows back, and nothing that a chip could change stands elsewhere than by default. */
const isReset = (config: MarketListConfig, state: MarketListState) =>
  !countActiveAdvancedFilters(config, state) &&
  getControlledKeys(config).every((key) => {
    if (key === 'sort') return state.sort === config.default_sort;
    const field = getField(config, key);
    return !field || !isFieldActive(field, getFieldValue(config, state, key));
  });

const reset = (config: MarketListConfig, state: MarketListState, keepsSort: boolean) =>
  getControlledKeys(config).reduce((next, key) => {
    if (key !== 'sort') return setFieldValue(config, next, key, undefined);
    return keepsSort ? next : setSort(next, config.default_sort);
  }, state);

/** The chip that says what the list shows; undefined when none does. */
export const getActiveQuickFilterId = (config: MarketListConfig, state: MarketListState) => {
  const matching = config.quick_filters.filter(
    (filter) =>
      !setsNothing(filter) &&
      Object.entries(filter.set).every(([key, value]) =>
        isEqual(value, key === 'sort' ? state.sort : getFieldValue(config, state, key)),
      ),
  );
  // a category says more about the list than its order
  const match = matching.find(({ set }) => Object.keys(set).some((key) => key !== 'sort')) ?? matching[0];
  if (match) return match.id;
  if (!isReset(config, state)) return undefined;
  const clearing = config.quick_filters.filter(setsNothing);
  return (clearing.find((filter) => filter.default) ?? clearing[0])?.id;
};

/** Presses a chip. The selected one takes its filter back, and the one without a filter takes back them all. */
export const applyQuickFilter = (config: MarketListConfig, state: MarketListState, id: string): MarketListState => {
  const find = (wanted: string | undefined) => config.quick_filters.find((filter) => filter.id === wanted);
  const pressed = find(id);
  if (!pressed) return state;
  const active = find(getActiveQuickFilterId(config, state));
  const cleared = reset(config, state, !pressed.set.sort && !active?.set.sort);
  if (setsNothing(pressed)) return clearAdvancedFilters(config, cleared);
  if (pressed === active) return cleared;
  return Object.entries(pressed.set).reduce(
    (next, [key, value]) =>
      key === 'sort' && typeof value === 'string' ? setSort(next, value) : setFieldValue(config, next, key, value),
    cleared,
  );
};

/** The list without anything that holds rows back, in its order. */
export const clearFilters = (config: MarketListConfig, state: MarketListState) =>
  clearAdvancedFilters(config, reset(config, state, true));

/** The chips as they are drawn: one that filters can be taken back. */
export const getQuickFilterChips = ({ quick_filters }: MarketListConfig) =>
  quick_filters.map((filter) => ({ ...filter, removable: !setsNothing(filter) }));
