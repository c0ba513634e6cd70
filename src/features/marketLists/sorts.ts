/*
 * Connects the sort in the state with the header columns and the sort options: which way a column
 * sorts, what a press on it does and how the sort is named. Sorts are compared as stored, with
 * {period} still in them, so a change of period does not unmark a column. The period is filled in
 * only for labels.
 */
import { getLocalizedLabel } from '@/core/language/labels';
import type { Language } from '@/core/language/language';

import { fillWithPeriod, setSort } from './listState';
import type {
  HeaderColumnId,
  MarketListConfig,
  MarketListHeaderColumn,
  MarketListState,
  SortDirection,
} from './models';

const getColumn = ({ header_columns }: MarketListConfig, id: HeaderColumnId) =>
  header_columns.find((column) => column.id === id);

const getDirection = (column: MarketListHeaderColumn | undefined, sort: string): SortDirection | undefined => {
  // No sort means no direction, whatever the column holds.
  if (!column || !sort) return undefined;
  if (column.asc === sort) return 'asc';
  return column.desc === sort ? 'desc' : undefined;
};

export const getHeaderSortDirection = (config: MarketListConfig, { sort }: MarketListState, id: HeaderColumnId) =>
  getDirection(getColumn(config, id), sort);

export const isHeaderColumnSortable = (config: MarketListConfig, id: HeaderColumnId) => {
  const column = getColumn(config, id);
  return Boolean(column?.asc || column?.desc);
};

const opposite = { asc: 'desc', desc: 'asc' } as const;

/** Sorts by the column, or the other way round when the list is sorted by it already. */
export const toggleHeaderSort = (config: MarketListConfig, state: MarketListState, id: HeaderColumnId) => {
  const column = getColumn(config, id);
  const current = getDirection(column, state.sort);
  // With first set to desc, presses give desc, asc, desc. A column that lacks the opposite
  // direction falls back to its first one, so pressing again keeps the sort.
  const sort = column?.[current ? opposite[current] : column.first] ?? column?.[column.first];
  // A column without sorts returns the very same state object.
  return sort ? setSort(state, sort) : state;
};

export const getHeaderColumnLabel = (
  config: MarketListConfig,
  state: MarketListState,
  id: HeaderColumnId,
  language: Language,
) => {
  const column = getColumn(config, id);
  return column && fillWithPeriod(getLocalizedLabel(column, language), config, state);
};

const arrows = { asc: '↑', desc: '↓' };

/** How the list is sorted, in words. */
export const getSortLabel = (config: MarketListConfig, state: MarketListState, language: Language) => {
  const { sort_options: options, header_columns: columns, default_sort: defaultSort } = config;
  const findOption = (sort: string) => options.find(({ value }) => value === sort);
  // An option's name takes precedence; a column is searched only when no option has this sort.
  const column = findOption(state.sort) ? undefined : columns.find((each) => getDirection(each, state.sort));
  const direction = getDirection(column, state.sort);
  if (column && direction) {
    return `${getHeaderColumnLabel(config, state, column.id, language)} ${arrows[direction]}`;
  }
  // A sort that neither an option nor a column knows is named after the default, or else after the
  // first option.
  return getLocalizedLabel(findOption(state.sort) ?? findOption(defaultSort) ?? options[0], language);
};
