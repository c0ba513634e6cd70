import { convertENotationToRegularNumber } from '@/core/numbers/eNotation';
import { readAmount } from '@/core/numbers/readAmount';

import { getFieldValue, setFieldValue } from './listState';
import type { MarketListConfig, MarketListState, RangeField, RangeValue } from './models';
import { getField } from './parseConfig';

export type RangeEdge = 'min' | 'max';

/** The ends of a range as typed; an empty text for none. */
export type RangeTexts = Record<RangeEdge, string>;

/** The filter screen's own copy of the filters, until they are applied. */
export type AdvancedFilterDraft = { selects: Record<string, string>; ranges: Record<string, RangeTexts> };

export type AdvancedFilterError = { field: string; edge: RangeEdge; kind: 'invalid' | 'order' };

const NO_RANGE: RangeTexts = { min: '', max: '' };

const toText = (edge: number | undefined) => (edge === undefined ? '' : convertENotationToRegularNumber(edge));

export const rangeToDraft = (range: RangeValue | undefined): RangeTexts => ({
  min: toText(range?.min),
  max: toText(range?.max),
});

export const getSheetFields = (config: MarketListConfig) =>
  config.advanced_sheet.fields.flatMap((key) => getField(config, key) ?? []);

export const createAdvancedDraft = (config: MarketListConfig, state: MarketListState): AdvancedFilterDraft => {
  const draft: AdvancedFilterDraft = { selects: {}, ranges: {} };
  for (const { key, type } of getSheetFields(config)) {
    const value = getFieldValue(config, state, key);
    if (type === 'select') draft.selects[key] = typeof value === 'string' ? value : '';
    else draft.ranges[key] = rangeToDraft(typeof value === 'object' ? value : undefined);
  }
  return draft;
};

/** The draft with the fields that the list has gained since it was begun: applying it must not clear them unseen. */
export const completeAdvancedDraft = (
  config: MarketListConfig,
  state: MarketListState,
  draft: AdvancedFilterDraft,
): AdvancedFilterDraft => {
  const current = createAdvancedDraft(config, state);
  return {
    selects: { ...current.selects, ...draft.selects },
    ranges: { ...current.ranges, ...draft.ranges },
  };
};

/** Everything at its default, but for the choices that the list's toolbar shows too. */
export const resetAdvancedDraft = (config: MarketListConfig, draft: AdvancedFilterDraft): AdvancedFilterDraft => {
  const { selects, ranges } = createAdvancedDraft(config, { sort: config.default_sort, values: {} });
  for (const item of config.toolbar) {
    if (item.type !== 'field' || !Object.hasOwn(selects, item.field)) continue;
    selects[item.field] = draft.selects[item.field] ?? '';
  }
  return { selects, ranges };
};

/** Undefined for no bound, null for a text that is no bound of this field. */
const parseEdge = ({ min = -Infinity, max = Infinity, integer }: RangeField, text: string) => {
  const amount = readAmount(text);
  if (amount === '') return undefined;
  const value = Number(amount);
  const isValid = Number.isFinite(value) && value >= min && value <= max && (!integer || Number.isInteger(value));
  return isValid ? value : null;
};

const parseRange = (field: RangeField, texts: RangeTexts): { range: RangeValue } | { error: AdvancedFilterError } => {
  const [min, max] = [parseEdge(field, texts.min), parseEdge(field, texts.max)];
  const fail = (edge: RangeEdge, kind: AdvancedFilterError['kind']) => ({ error: { field: field.key, edge, kind } });
  if (min === null) return fail('min', 'invalid');
  if (max === null) return fail('max', 'invalid');
  if (min !== undefined && max !== undefined && min > max) return fail('min', 'order');
  return { range: { min, max } };
};

/** The list's state with the filters of the draft, or the first thing that is wrong with them. */
export const applyAdvancedDraft = (
  config: MarketListConfig,
  state: MarketListState,
  draft: AdvancedFilterDraft,
): { state: MarketListState } | { error: AdvancedFilterError } => {
  let next = state;
  for (const field of getSheetFields(config)) {
    if (field.type === 'select') {
      next = setFieldValue(config, next, field.key, draft.selects[field.key] || undefined);
      continue;
    }
    const parsed = parseRange(field, draft.ranges[field.key] ?? NO_RANGE);
    if ('error' in parsed) return parsed;
    next = setFieldValue(config, next, field.key, parsed.range);
  }
  return { state: next };
};
