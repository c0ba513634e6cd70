/*
 * Turns a configuration and the user's choices into one request that holds everything but the page
 * number. The active ranges come first, as they decide the mode and which select fields must be
 * sent along. The query is then merged from the mode's base query, the sort, the selects and the
 * ranges. withPage adds the page parameters for each fetch, and hasNextMarketListPage judges from
 * the number of rows sent whether to go on: by page one row is enough, by offset the page must be
 * full.
 */
import type { QueryParams, RequestMode, RequestPagination } from '@/data/serverLists/requestMode';

import { fillWithPeriod, getFieldValue, isFieldActive } from './listState';
import type { MarketListConfig, MarketListState, RangeField, RangeValue, SelectField, SortDirection } from './models';

type MarketListClientSort = {
  /** The field of a row: "toman". */
  field: string;
  direction: SortDirection;
};

export type MarketListRequest = {
  mode: 'default' | 'advanced';
  endpoint: string;
  query: QueryParams;
  pagination: RequestPagination;
  sort_mode: RequestMode['sort_mode'];
  max_pages?: number;
  /**
   * Undefined when the server sorts, or when no client sort key fits the chosen sort.
   */
  client_sort?: MarketListClientSort;
};

type ActiveRange = { field: RangeField; value: RangeValue };

/**
 * Returning an empty or one-element array filters and pairs in one step, and keeps the narrowed
 * types of field and value together.
 */
const getActiveRanges = (config: MarketListConfig, state: MarketListState) =>
  config.fields.flatMap((field): ActiveRange[] => {
    const value = getFieldValue(config, state, field.key);
    const isActiveRange = field.type === 'range' && typeof value === 'object' && isFieldActive(field, value);
    return isActiveRange ? [{ field, value }] : [];
  });

const getSortParams = (sort: string): QueryParams => {
  if (!sort) return {};
  // without this the coins that nobody trades lead the list
  return sort.startsWith('price_change_') ? { sort, verified: true } : { sort };
};

const getSelectParams = ({ option_params, param }: SelectField, value: unknown): QueryParams => {
  if (typeof value !== 'string' || !value) return {};
  // Parameters of the option replace the field's own: top-100 sends a range of ranks and no tag.
  // Object.hasOwn keeps inherited names such as "constructor" from matching.
  if (Object.hasOwn(option_params, value)) return option_params[value] ?? {};
  return param ? { [param]: value } : {};
};

/**
 * Bounds are compared with undefined, so 0 is sent; spreading false adds nothing.
 */
const getRangeParams = ({ field, value: { min, max } }: ActiveRange): QueryParams => ({
  ...(min !== undefined && { [field.param_min]: min }),
  ...(max !== undefined && { [field.param_max]: max }),
});

/**
 * Keys and fields are both templates. With the period 7d, price_change_7d_asc is split into
 * price_change_7d and asc, which equals the filled key price_change_{period}; the field found
 * there is filled the same way.
 */
const getClientSort = (sort: string, keys: RequestMode['client_sort_keys'], fill: (template: string) => string) => {
  const [, base, direction] = /^(.*)_(asc|desc)$/.exec(sort) ?? [];
  const found = Object.entries(keys).find(([key]) => fill(key) === base);
  return found && { field: fill(found[1]), direction: direction as SortDirection };
};

/** The one request that the user's choices come to. */
export const buildMarketListRequest = (config: MarketListConfig, state: MarketListState): MarketListRequest => {
  const fill = (template: string) => fillWithPeriod(template, config, state);
  const ranges = getActiveRanges(config, state);
  const { advanced } = config.request;
  // Ranges without an advanced mode still go out, through the default one.
  const mode = (ranges.length && advanced) || config.request.default;
  const isClientSorted = mode.sort_mode === 'client';
  const sort = fill(state.sort);

  // Keys of the select fields that an active range depends on, as a price change depends on its
  // period.
  const demanded = ranges.flatMap(({ field }) => field.with_params);
  const isSent = ({ send, key }: SelectField) => send === 'always' || (send === 'on_demand' && demanded.includes(key));
  const selects = config.fields.filter((field) => field.type === 'select').filter(isSent);

  // Later sources win in Object.assign, so a typed rank overrides the category's and deprecated
  // ends up false. The base query is spread into a new object first, or the merge would write into
  // the configuration.
  return {
    mode: mode === advanced ? 'advanced' : 'default',
    endpoint: mode.endpoint,
    query: Object.assign(
      { ...mode.base_query },
      isClientSorted ? {} : getSortParams(sort),
      ...selects.map((field) => getSelectParams(field, getFieldValue(config, state, field.key))),
      ...ranges.map(getRangeParams),
      { deprecated: false },
    ) as QueryParams,
    pagination: mode.pagination,
    sort_mode: mode.sort_mode,
    max_pages: mode.max_pages,
    client_sort: isClientSorted ? getClientSort(sort, mode.client_sort_keys, fill) : undefined,
  };
};

/** The query of a page, the first being 1. */
export const withPage = ({ query, pagination }: MarketListRequest, page: number): QueryParams =>
  pagination.type === 'page'
    ? { ...query, [pagination.param]: page }
    : {
        ...query,
        [pagination.limit_param]: pagination.page_size,
        [pagination.offset_param]: (page - 1) * pagination.page_size,
      };

/** Whether there may be a page after one on which the server sent this many rows. */
export const hasNextMarketListPage = ({ pagination }: MarketListRequest, rawLength: number) =>
  rawLength >= (pagination.type === 'page' ? 1 : pagination.page_size);
