import { readFlag, readId, readList, readNumber, readRecord, readText } from './requests/readers';

type RemoteOption = { value: string; name: string; fa_name: string; default: boolean };

/** What the servers decide about the app. Every field may be missing; readers have defaults of their own. */
export type DynamicValues = {
  search_public_api_key?: string;
  /** Read by the search. */
  search_collections?: unknown;
  topics_category_mappings?: Record<string, number>;
  market_keys_query?: { sort?: RemoteOption[]; tag?: RemoteOption[]; price_change?: RemoteOption[] };
  /** Spelled so by the server. */
  whatchlist_keys_query?: { sort?: RemoteOption[] };
  /** Read and checked by the market lists. */
  market_list_screens?: Record<string, unknown>;
  /** Read and checked by the exchange list. */
  exchange_list_screen?: unknown;
  fear_greed_translations?: { name: string; fa_name: string; color: string; range: [number, number] }[];
  reaction_emojies?: { emoji: string; icon: string }[];
  breaking_news_sort?: RemoteOption[];
};

const readOption = (value: unknown): RemoteOption | undefined => {
  const option = readRecord(value);
  if (typeof option.value !== 'string') return undefined;
  return {
    value: option.value,
    name: readText(option.name),
    fa_name: readText(option.fa_name),
    default: readFlag(option.default),
  };
};

const readCategoryIds = (value: unknown) => {
  const ids: Record<string, number> = {};
  for (const [title, category] of Object.entries(readRecord(value))) {
    const id = readId(category);
    if (id) ids[title] = id;
  }
  return Object.keys(ids).length ? ids : undefined;
};

const readMood = (value: unknown) => {
  const { name, fa_name, color, range } = readRecord(value);
  const [low, high] = readList(range, readNumber);
  if (low === undefined || high === undefined || !readText(color)) return undefined;
  const ends: [number, number] = [low, high];
  return { name: readText(name), fa_name: readText(fa_name), color: readText(color), range: ends };
};

const readReaction = (value: unknown) => {
  const { emoji, icon } = readRecord(value);
  return readText(emoji) ? { emoji: readText(emoji), icon: readText(icon) } : undefined;
};

/** A missing list is not an empty one: the app has lists of its own instead. */
const readSent = <Item>(value: unknown, readItem: (entry: unknown) => Item | undefined) =>
  Array.isArray(value) ? readList(value, readItem) : undefined;

const readOptions = (value: unknown) => readSent(value, readOption);

const readQueryKeys = (value: unknown) => {
  if (typeof value !== 'object' || value === null) return undefined;
  const keys = readRecord(value);
  return {
    ...keys,
    sort: readOptions(keys.sort),
    tag: readOptions(keys.tag),
    price_change: readOptions(keys.price_change),
  };
};

/** Fields of other names stay: the servers' descriptions of lists may point to them. */
export const readDynamicValues = (value: unknown): DynamicValues => {
  const sent = readRecord(value);
  return {
    ...sent,
    search_collections: sent.search_collections ?? undefined,
    search_public_api_key: readText(sent.search_public_api_key) || undefined,
    topics_category_mappings: readCategoryIds(sent.topics_category_mappings),
    market_keys_query: readQueryKeys(sent.market_keys_query),
    whatchlist_keys_query: readQueryKeys(sent.whatchlist_keys_query),
    market_list_screens: sent.market_list_screens ? readRecord(sent.market_list_screens) : undefined,
    fear_greed_translations: readSent(sent.fear_greed_translations, readMood),
    reaction_emojies: readSent(sent.reaction_emojies, readReaction),
    breaking_news_sort: readOptions(sent.breaking_news_sort),
  };
};
