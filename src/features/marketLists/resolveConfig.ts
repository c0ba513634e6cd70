/*
 * Chooses the configuration of a market's list and adapts it to what that market supports. The
 * servers' description is tried first and the built-in one second, both through the same parser,
 * so later steps see one shape. Labels are then unified, after which crypto gets its endpoint and
 * rank parameters replaced, while gold and currencies lose what depends on rank. The steps copy
 * what they change, so the defaults shared by all calls stay as they are.
 */
import type { Labels } from '@/core/language/labels';
import type { MarketKind } from '@/data/coins/marketKind';
import type { DynamicValues } from '@/data/remoteConfig';
import { readRecord } from '@/data/requests/readers';
import type { QueryParams, RequestMode } from '@/data/serverLists/requestMode';
import { HOME_MARKET_BASE_QUERY } from '@/features/coins';

import {
  DEFAULT_CRYPTO_MARKET_LIST_CONFIG,
  DEFAULT_FIAT_MARKET_LIST_CONFIG,
  DEFAULT_GOLD_MARKET_LIST_CONFIG,
} from './defaultConfigs';
import type { MarketListConfig, MarketListField, MarketListHeaderColumn, RangeField } from './models';
import { parseMarketListConfig, pickDefaultSort } from './parseConfig';

/**
 * Typed as plain objects because they still have to pass the parser. The Record makes a new kind
 * of market fail to compile until it has an entry.
 */
const defaults: Record<MarketKind, object> = {
  crypto: DEFAULT_CRYPTO_MARKET_LIST_CONFIG,
  gold: DEFAULT_GOLD_MARKET_LIST_CONFIG,
  fiat: DEFAULT_FIAT_MARKET_LIST_CONFIG,
};

/**
 * An absent advanced mode stays undefined, which is how the request builder knows to use the
 * default one.
 */
const changeRequests = (
  { default: main, advanced }: MarketListConfig['request'],
  change: (mode: RequestMode) => RequestMode,
) => ({ default: change(main), advanced: advanced && change(advanced) });

/** The app says "ضرر" for a loss everywhere. */
const relabel = <Item extends Labels>(items: Item[]) =>
  items.map((item) => (item.fa_name === 'بیشترین افت' ? { ...item, fa_name: 'بیشترین ضرر' } : item));

/**
 * The last rank that each flag includes.
 */
const topFlags: Record<string, number> = { top100: 100, top200: 200 };

/** The advanced endpoint knows no flags for the top coins: they are a range of ranks there. */
const replaceTopFlag = (params: QueryParams, rank: Pick<RangeField, 'param_min' | 'param_max'>): QueryParams => {
  // Only a real true counts; the text 'true' is left alone.
  const flag = Object.keys(params).find((name) => Object.hasOwn(topFlags, name) && params[name] === true);
  if (!flag) return params;
  const { [flag]: _flag, ...rest } = params;
  // { top200: true, x: 1 } becomes { x: 1, minRank: 1, maxRank: 200 }. The fallback 0 only
  // satisfies the type, since the flag was found in topFlags.
  return { ...rest, [rank.param_min]: 1, [rank.param_max]: topFlags[flag] ?? 0 };
};

const isRankRange = (field: MarketListField): field is RangeField =>
  field.type === 'range' && field.key.toLowerCase() === 'rank';

const adjustCrypto = (config: MarketListConfig): MarketListConfig => {
  // The names come from the rank field itself, so that a category and a typed range write the same
  // parameters and the range can override the category.
  const rank = config.fields.find(isRankRange) ?? { param_min: 'minRank', param_max: 'maxRank' };
  return {
    ...config,
    fields: config.fields.map((field) => {
      if (field.type === 'range') return field;
      const entries = Object.entries(field.option_params);
      const replaced = entries.map(([option, params]) => [option, replaceTopFlag(params, rank)]);
      return { ...field, option_params: Object.fromEntries(replaced) };
    }),
    request: changeRequests(config.request, (mode) =>
      mode.endpoint === '/market' ? { ...mode, endpoint: '/market/advanced' } : mode,
    ),
  };
};

const isRankSort = (sort: unknown) => sort === 'rank_asc' || sort === 'rank_desc';

/**
 * Bases are templates and must equal the keys of client_sort_keys before the period is filled in.
 * Columns not listed gain no sort.
 */
const clientSortBases: Partial<Record<MarketListHeaderColumn['id'], string>> = {
  price: 'price',
  change: 'price_change_{period}',
};

/** Takes the sorts by rank from a column and gives it the ones that the app can do itself. */
const adjustColumn = (column: MarketListHeaderColumn, { sort_mode, client_sort_keys }: RequestMode) => {
  const { asc, desc, ...plain } = column;
  // A rank sort in either direction disqualifies the whole column; otherwise one direction is
  // enough to keep it.
  const isSortable = (asc || desc) && !isRankSort(asc) && !isRankSort(desc);
  if (isSortable) return column;
  const base = clientSortBases[column.id];
  if (!base || sort_mode !== 'client' || !Object.hasOwn(client_sort_keys, base)) return plain;
  // The first press shows the highest values, as toggleHeaderSort starts with this direction.
  return { ...plain, asc: `${base}_asc`, desc: `${base}_desc`, first: 'desc' as const };
};

/** Gold and currencies have no rank in the market. */
const adjustUnranked = (config: MarketListConfig, kind: MarketKind): MarketListConfig => {
  // Filtered first, because both the new default sort and the sort button in the toolbar depend on
  // what is left.
  const sortOptions = config.sort_options.filter(({ value }) => !isRankSort(value));
  // A default by rank is picked anew from the remaining options; any other is kept. The market's
  // own base query is spread last, so it wins over a described one: without it the request would
  // not be held to this market.
  return {
    ...config,
    sort_options: sortOptions,
    default_sort: isRankSort(config.default_sort) ? pickDefaultSort(sortOptions) : config.default_sort,
    quick_filters: config.quick_filters.filter(({ set }) => !isRankSort(set.sort)),
    header_columns: config.header_columns.map((column) => adjustColumn(column, config.request.default)),
    toolbar: config.toolbar.filter(({ type }) => type !== 'sort' || sortOptions.length > 0),
    request: changeRequests(config.request, (mode) => ({
      ...mode,
      base_query: { ...mode.base_query, ...HOME_MARKET_BASE_QUERY[kind] },
    })),
  };
};

/** What the full list of a market can do: as the servers describe it, else as the app knows it. */
export const resolveMarketListConfig = (
  remoteConfig: DynamicValues | undefined,
  kind: MarketKind = 'crypto',
): MarketListConfig => {
  const described = readRecord(readRecord(remoteConfig).market_list_screens)[kind];
  // The fallback is for the whole description: a refused one is not mixed with the defaults.
  const config =
    parseMarketListConfig(described, remoteConfig, 'server') ??
    parseMarketListConfig(defaults[kind], remoteConfig, 'default');
  // Reached only if the built-in description is refused as well.
  if (!config) throw new Error(`No market list for ${kind}`);
  const labelled = {
    ...config,
    quick_filters: relabel(config.quick_filters),
    sort_options: relabel(config.sort_options),
  };
  return kind === 'crypto' ? adjustCrypto(labelled) : adjustUnranked(labelled, kind);
};
