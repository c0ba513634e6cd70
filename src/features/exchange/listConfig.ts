/*
 * Reads the remote configuration of the exchange list and builds list requests from it. A
 * configuration is parsed as a whole and, when it cannot be followed, replaced by the built-in
 * one, which passes through the same parser. From the result a filter is chosen by id, with a
 * default behind it, and `buildExchangeListRequest` turns that filter into an endpoint, a query
 * and a page parameter.
 */
import { type Labels } from '@/core/language/labels';
import { dedupeByKey } from '@/data/cache/paging';
import { type DynamicValues, useFilterQuery } from '@/data/remoteConfig';
import { isId, readList, readRecord } from '@/data/requests/readers';
import { readLabels } from '@/data/serverLists/labels';
import {
  parseQueryParams,
  parseRequestMode,
  type QueryParams,
  readFilledText,
  type RequestMode,
} from '@/data/serverLists/requestMode';

/**
 * A usable filter has an id and either a query with at least one parameter or a list of ids.
 */
export type ExchangeQuickFilter = Labels & {
  id: string;
  query: QueryParams;
  /** The filter shows these exchanges in this order and asks no query. */
  include_ids?: number[];
  default?: true;
};

export type ExchangeListConfig = { quick_filters: ExchangeQuickFilter[]; request: RequestMode };

/**
 * Raise this only once the parser understands the newer form; configurations with a higher number
 * are refused.
 */
const SUPPORTED_EXCHANGE_LIST_CONFIG_VERSION = 1;

/**
 * Both the home tab's exchanges and the default filter are looked up by this id, so a server
 * configuration has to use it too.
 */
const RECOMMENDED = 'recommended';

/** Written as the servers describe theirs. */
const DEFAULT_EXCHANGE_LIST_CONFIG = {
  version: 1,
  quick_filters: [
    {
      id: RECOMMENDED,
      name: 'Recommended',
      fa_name: 'پیشنهادی',
      include_ids: [79, 20, 5, 186, 19, 13, 1, 83, 28, 3, 17, 51, 183, 82, 80, 121, 150],
      default: true,
    },
    { id: 'IR', name: 'Iranian', fa_name: 'ایرانی', query: { country: 'IR' } },
    { id: 'global', name: 'International', fa_name: 'خارجی', query: { country: 'global' } },
    { id: 'no-kyc', name: 'No KYC', fa_name: 'بدون احراز هویت', query: { country: 'global', service_to_ir: true } },
  ],
  request: {
    endpoint: '/exchanges',
    pagination: { type: 'page', param: 'page' },
    base_query: { deprecated: false },
    max_pages: 20,
  },
};

/**
 * Undefined for an entry that cannot be used; such entries do not get into the list.
 */
const parseQuickFilter = (value: unknown): ExchangeQuickFilter | undefined => {
  const entry = readRecord(value);
  const id = readFilledText(entry.id);
  const query = parseQueryParams(entry.query);
  // Invalid ids and duplicates go, the order stays: [3, '4', 3, -1] becomes [3]. An empty array
  // stays an empty array, which differs from having no `include_ids`.
  const ids = Array.isArray(entry.include_ids) ? [...new Set(entry.include_ids.filter(isId))] : undefined;
  if (!id || (!ids && !Object.keys(query).length)) return undefined;
  return {
    id,
    ...readLabels(entry),
    query,
    ...(ids && { include_ids: ids }),
    ...(entry.default === true && { default: true }),
  };
};

/** Undefined when the app cannot follow the configuration. */
const parseExchangeListConfig = (value: unknown): ExchangeListConfig | undefined => {
  const { version, request: mode, quick_filters: entries } = readRecord(value);
  const request = parseRequestMode(mode);
  // A missing version, or one that is not a number, is accepted.
  if (!request || (typeof version === 'number' && version > SUPPORTED_EXCHANGE_LIST_CONFIG_VERSION)) return undefined;
  const filters = readList(entries, parseQuickFilter);
  // Duplicates are removed after parsing, so an unusable entry cannot take the id from a usable
  // one behind it.
  return { quick_filters: dedupeByKey(filters, ({ id }) => id), request };
};

/**
 * Parsed once, when the module loads. The cast holds only while the default above satisfies the
 * parser; otherwise `resolveExchangeListConfig` would have nothing to fall back on.
 */
const builtIn = parseExchangeListConfig(DEFAULT_EXCHANGE_LIST_CONFIG) as ExchangeListConfig;

/** The server's configuration whole, else the app's own. */
export const resolveExchangeListConfig = (values: DynamicValues | undefined) =>
  parseExchangeListConfig(values?.exchange_list_screen) ?? builtIn;

/** How the exchange lists are filtered and asked for, as the remote configuration says now. */
export const useExchangeListConfig = () => resolveExchangeListConfig(useFilterQuery().data);

/**
 * The first filter marked as default wins, then the recommended one, then the first of the list.
 * Undefined when there are no filters.
 */
export const getDefaultExchangeFilter = ({ quick_filters: filters }: ExchangeListConfig) =>
  filters.find((filter) => filter.default) ?? filters.find(({ id }) => id === RECOMMENDED) ?? filters[0];

/** The filter that the user picked; the default one when there is none with this id. */
export const getActiveExchangeFilter = (config: ExchangeListConfig, id: string) =>
  config.quick_filters.find((filter) => filter.id === id) ?? getDefaultExchangeFilter(config);

/** The exchanges of the home tab. */
export const getRecommendedExchangeIds = ({ quick_filters: filters }: ExchangeListConfig) =>
  filters.find(({ id }) => id === RECOMMENDED)?.include_ids ?? [];

export type ExchangeListRequest = {
  endpoint: string;
  /** Without the page. */
  query: QueryParams;
  pageParam: string;
  /**
   * Set when the filter names its exchanges itself; the order of the list is the order to show.
   */
  include_ids?: number[];
  max_pages?: number;
};

/**
 * The query of the filter is spread after the base query and wins where both set the same
 * parameter. Without a filter the base query is sent alone.
 */
export const buildExchangeListRequest = (
  { request }: ExchangeListConfig,
  filter: ExchangeQuickFilter | undefined,
): ExchangeListRequest => {
  const { include_ids: ids, query } = filter ?? {};
  // Ids such as [3, 5] are sent as '3,5' to an endpoint of their own; the configured endpoint,
  // base query, page parameter and page limit do not apply. An empty list takes this path too,
  // because an empty array is truthy.
  if (ids) return { endpoint: '/exchanges/mapped', query: { ids: ids.join(',') }, pageParam: 'page', include_ids: ids };
  return {
    endpoint: request.endpoint,
    query: { ...request.base_query, ...query },
    pageParam: request.pagination.type === 'page' ? request.pagination.param : 'page',
    ...(request.max_pages && { max_pages: request.max_pages }),
  };
};
