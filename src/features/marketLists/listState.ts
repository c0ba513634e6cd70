import { readRecord } from '@/data/requests/readers';

import type { FieldValue, MarketListConfig, MarketListField, MarketListState, RangeField, RangeValue } from './models';
import { getField } from './parseConfig';

/** The period of a list that offers none. */
const DEFAULT_PERIOD = '24h';

const getDefaultValue = (field: MarketListField) =>
  field.type === 'select' ? (field.options.find((option) => option.default) ?? field.options[0])?.value : undefined;

/** What the field stands at, by choice or by default. */
export const getFieldValue = (config: MarketListConfig, { values }: MarketListState, key: string) => {
  const field = getField(config, key);
  if (!field) return undefined;
  return Object.hasOwn(values, key) ? values[key] : getDefaultValue(field);
};

export const isFieldActive = (field: MarketListField, value: FieldValue | undefined) => {
  if (field.type === 'select') return value !== undefined && value !== getDefaultValue(field);
  const { min, max } = readRecord(value);
  return min !== undefined || max !== undefined;
};

export const setFieldValue = (
  config: MarketListConfig,
  state: MarketListState,
  key: string,
  value: FieldValue | undefined,
): MarketListState => {
  const field = getField(config, key);
  if (!field) return state;
  const { [key]: _former, ...values } = state.values;
  return {
    ...state,
    values: value !== undefined && isFieldActive(field, value) ? { ...values, [key]: value } : values,
  };
};

export const setSort = (state: MarketListState, sort: string): MarketListState => ({ ...state, sort });

const fill = (template: string, config: MarketListConfig, state: MarketListState, withoutField: string) =>
  template.replace(/\{(\w+)\}/g, (_placeholder, key: string) => {
    if (!getField(config, key)) return withoutField;
    const value = getFieldValue(config, state, key);
    return typeof value === 'string' ? value : '';
  });

/** "price_change_{period}_desc" with the current period. A placeholder without a value leaves nothing. */
export const fillTemplate = (template: string, config: MarketListConfig, state: MarketListState) =>
  fill(template, config, state, '');

/** The same for what is sent and shown: until the remote configuration has come, the fields that it feeds are missing. */
export const fillWithPeriod = (template: string, config: MarketListConfig, state: MarketListState) =>
  fill(template, config, state, DEFAULT_PERIOD);

const sanitizeEnd = ({ min = -Infinity, max = Infinity, integer }: RangeField, value: unknown) => {
  if (typeof value !== 'number' || !Number.isFinite(value) || value < min || value > max) return undefined;
  return integer && !Number.isInteger(value) ? undefined : value;
};

const sanitizeRange = (field: RangeField, value: unknown): RangeValue | undefined => {
  const stored = readRecord(value);
  const [min, max] = [sanitizeEnd(field, stored.min), sanitizeEnd(field, stored.max)];
  if ((min === undefined && max === undefined) || (min !== undefined && max !== undefined && min > max))
    return undefined;
  return { min, max };
};

const sanitizeValue = (config: MarketListConfig, key: string, value: unknown) => {
  const field = getField(config, key);
  if (field?.type === 'range') return sanitizeRange(field, value);
  if (!field || typeof value !== 'string') return undefined;
  const isOffered =
    field.options.some((option) => option.value === value) ||
    config.quick_filters.some(({ set }) => set[key] === value);
  return isOffered ? value : undefined;
};

const isKnownSort = ({ sort_options, header_columns, quick_filters }: MarketListConfig, sort: string) =>
  sort_options.some(({ value }) => value === sort) ||
  header_columns.some(({ asc, desc }) => asc === sort || desc === sort) ||
  quick_filters.some(({ set }) => set.sort === sort);

/** What of a stored state still fits the list, which may have changed since. */
export const sanitizeMarketListState = (config: MarketListConfig, stored?: unknown): MarketListState => {
  const { sort, values } = readRecord(stored);
  const kept = Object.entries(readRecord(values)).flatMap(([key, value]) => {
    const clean = sanitizeValue(config, key, value);
    return clean === undefined ? [] : [[key, clean] as const];
  });
  return {
    sort: typeof sort === 'string' && sort && isKnownSort(config, sort) ? sort : config.default_sort,
    values: Object.fromEntries(kept),
  };
};

/**
 * What is stored after a change. Choices that the list does not know stay: until the remote configuration has come, the
 * fields and sorts that it feeds are missing.
 */
export const keepUnknownChoices = (config: MarketListConfig, stored: unknown, next: MarketListState) => {
  const { sort, values } = readRecord(stored);
  const unknown = Object.entries(readRecord(values)).filter(([key]) => !getField(config, key));
  const isSortKept =
    typeof sort === 'string' &&
    !isKnownSort(config, sort) &&
    next.sort === sanitizeMarketListState(config, stored).sort;
  return { sort: isSortKept ? sort : next.sort, values: { ...Object.fromEntries(unknown), ...next.values } };
};

/** The filters that only the filter screen shows. */
const getAdvancedKeys = ({ advanced_sheet, toolbar }: MarketListConfig) =>
  advanced_sheet.fields.filter((key) => !toolbar.some((item) => item.type === 'field' && item.field === key));

/** How many of them are set. */
export const countActiveAdvancedFilters = (config: MarketListConfig, state: MarketListState) =>
  getAdvancedKeys(config).filter((key) => {
    const field = getField(config, key);
    return field && isFieldActive(field, getFieldValue(config, state, key));
  }).length;

export const clearAdvancedFilters = (config: MarketListConfig, state: MarketListState) =>
  getAdvancedKeys(config).reduce((next, key) => setFieldValue(config, next, key, undefined), state);

/** The period of the change column. */
export const getRowChangePeriod = (config: MarketListConfig, state: MarketListState, fallback = DEFAULT_PERIOD) => {
  const period = getFieldValue(config, state, config.row_change_period_field ?? '');
  return typeof period === 'string' && period ? period : fallback;
};
