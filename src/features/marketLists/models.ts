import type { Labels } from '@/core/language/labels';
import type { QueryParams, RequestMode } from '@/data/serverLists/requestMode';

/** At least one end is there; both are included. */
export type RangeValue = { min?: number; max?: number };

type MarketListOption = Labels & { value: string; default: boolean };

export type SelectField = Labels & {
  key: string;
  type: 'select';
  /** "on_demand": only together with a range that asks for it. */
  send: 'always' | 'on_demand' | 'never';
  options: MarketListOption[];
  /** What is sent for an option in place of `param`. */
  option_params: Record<string, QueryParams>;
  param?: string;
};

export type RangeField = Labels & {
  key: string;
  type: 'range';
  param_min: string;
  param_max: string;
  unit: 'usd' | 'percent' | 'number';
  integer: boolean;
  presets: (Labels & { value: RangeValue })[];
  /** Select fields that are sent together with this range. */
  with_params: string[];
  min?: number;
  max?: number;
};

export type MarketListField = SelectField | RangeField;

export type FieldValue = string | RangeValue;

/** `set` holds what the chip changes: "sort" and field keys. An empty one clears. */
export type MarketListQuickFilter = Labels & { id: string; default: boolean; set: Record<string, FieldValue> };

export type MarketListSortOption = Labels & { id: string; value: string; default: boolean };

export const HEADER_COLUMN_IDS = ['rank', 'name', 'price', 'change'] as const;

export type HeaderColumnId = (typeof HEADER_COLUMN_IDS)[number];

export type SortDirection = 'asc' | 'desc';

export type MarketListHeaderColumn = Labels & { id: HeaderColumnId; first: SortDirection } & Partial<
    Record<SortDirection, string>
  >;

export type MarketListToolbarItem = { type: 'sort' } | { type: 'advanced' } | { type: 'field'; field: string };

type SheetText = 'title' | 'intro' | 'button';

export type MarketListAdvancedSheet = Partial<Record<SheetText | `fa_${SheetText}`, string>> & { fields: string[] };

/**
 * What a market list can do: its filters, sorts, columns and requests. Sorts and captions are templates:
 * "price_change_{period}_desc" takes the current value of the field "period".
 */
export type MarketListConfig = {
  version: number;
  source: 'server' | 'default';
  fields: MarketListField[];
  quick_filters: MarketListQuickFilter[];
  sort_options: MarketListSortOption[];
  default_sort: string;
  header_columns: MarketListHeaderColumn[];
  toolbar: MarketListToolbarItem[];
  advanced_sheet: MarketListAdvancedSheet;
  /** The field that names the period of the change column. */
  row_change_period_field?: string;
  request: { default: RequestMode; advanced?: RequestMode };
};

/** What the user chose. A field without a value stands at its default; the sort is an unfilled template. */
export type MarketListState = { sort: string; values: Record<string, FieldValue> };
