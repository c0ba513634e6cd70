/*
 * Turns whatever the server sends about an exchange into a record whose top-level fields are all
 * filled, so screens need not check for missing ones. `ExchangeDetailModel` reads field by field
 * and hands the nested parts to `readMeta`, `readSource` and `readBenefit`. Called without a
 * source it gives the empty record, which is recognised by its id of 0. List rows use the same
 * record but are refused when they have no id.
 */
import { type ChatChannel, readChannel } from '@/data/coins/coin';
import { type Numeric, readFigure } from '@/data/coins/numeric';
import {
  isId,
  readFlag,
  readList,
  readNumber,
  readRecord,
  readText,
  readTexts,
  readWords,
} from '@/data/requests/readers';

import { type ExchangeRating, readExchangeRating } from './rating';

/**
 * These fields, unlike those of the exchange itself, may be missing.
 */
type ExchangeMeta = {
  /** In percent. */
  maker_fee?: Numeric;
  /**
   * In percent as well: '0.1' is shown as 0.1%.
   */
  taker_fee?: Numeric;
  /** Mostly a range: "50-100". */
  team_size?: string;
  /** Addresses by kind: `website`, … */
  socials?: Record<string, string[]>;
};

/** An exchange with every field filled. */
export type ExchangeDetailModel = {
  /** 0: the empty record, not loaded yet. */
  id: number;
  slug: string;
  name: string;
  fa_name: string;
  display_name: string;
  /** "-" when it has none. */
  rank: Numeric;
  /** "IR" for an Iranian exchange. */
  country: string;
  color: string;
  deprecated: boolean;
  logo_url: string;
  /** Empty when nobody knows. */
  asset_count: Numeric;
  /**
   * Empty when it was not sent, while a zero that was sent stays a zero.
   */
  pair_count: Numeric;
  /**
   * '0' also when it was not sent, so zero and unknown cannot be told apart from here on. The same
   * holds for the three amounts below.
   */
  volume: Numeric;
  /**
   * Shown as toman, where `volume` is shown in dollars.
   */
  volume_irt: Numeric;
  liquidity: Numeric;
  liquidity_irt: Numeric;
  meta: ExchangeMeta;
  /** Its markets. */
  sources: { slug: string; name: string; deprecated: boolean }[];
  benefits: { name: string; fa_name: string; display_name: string }[];
  date_launched: string;
  /**
   * 0 also when the server sent no score.
   */
  trust_score: number;
  volume_chart_url: string;
  volume_change_percent_24h: number;
  /**
   * Kinds such as 'spot' or 'futures'; unknown ones are kept.
   */
  type: string[];
  top_pair: string;
  /** HTML */
  description: string;
  service_to_ir: boolean;
  channel: ChatChannel;
  topic_tag: string;
  rating: ExchangeRating;
};

const readMeta = (value: unknown): ExchangeMeta => {
  const { maker_fee, taker_fee, team_size, socials } = readRecord(value);
  // A kind may hold one address or a list of them. Wrapping and flattening makes both a list: 'a'
  // and ['a'] each become ['a'].
  const addresses = Object.entries(readRecord(socials)).map(([kind, links]) => [kind, readTexts([links].flat())]);
  return {
    maker_fee: readFigure(maker_fee),
    taker_fee: readFigure(taker_fee),
    team_size: readWords(team_size),
    socials: Object.fromEntries(addresses) as ExchangeMeta['socials'],
  };
};

const readSource = (value: unknown) => {
  const { slug, name, deprecated } = readRecord(value);
  const source = { slug: readWords(slug), name: readWords(name), deprecated: readFlag(deprecated) };
  // A market needs a slug or a name; with neither it is left out.
  return source.slug || source.name ? source : undefined;
};

const readBenefit = (value: unknown) => {
  const { name, fa_name, display_name } = readRecord(value);
  const benefit = { name: readText(name), fa_name: readText(fa_name), display_name: readText(display_name) };
  // One filled text out of the three is enough to keep a benefit.
  return Object.values(benefit).some(Boolean) ? benefit : undefined;
};

/**
 * Shares its name with the type, so a single import serves as both.
 */
export const ExchangeDetailModel = (source?: unknown): ExchangeDetailModel => {
  // Below, `||` also replaces a figure of 0, so a rank of 0 becomes '-', whereas `??` lets a count
  // of 0 through. The rating is read from the whole record, not from one field of it.
  const sent = readRecord(source);
  return {
    id: isId(sent.id) ? sent.id : 0,
    slug: readText(sent.slug),
    name: readText(sent.name),
    fa_name: readText(sent.fa_name),
    display_name: readText(sent.display_name),
    rank: readFigure(sent.rank) || '-',
    country: readText(sent.country),
    color: readText(sent.color),
    deprecated: readFlag(sent.deprecated),
    logo_url: readText(sent.logo_url),
    asset_count: readFigure(sent.asset_count) ?? '',
    pair_count: readFigure(sent.pair_count) ?? '',
    volume: readFigure(sent.volume) || '0',
    volume_irt: readFigure(sent.volume_irt) || '0',
    liquidity: readFigure(sent.liquidity) || '0',
    liquidity_irt: readFigure(sent.liquidity_irt) || '0',
    meta: readMeta(sent.meta),
    sources: readList(sent.sources, readSource),
    benefits: readList(sent.benefits, readBenefit),
    date_launched: readText(sent.date_launched),
    trust_score: readNumber(sent.trust_score) ?? 0,
    volume_chart_url: readText(sent.volume_chart_url),
    volume_change_percent_24h: readNumber(sent.volume_change_percent_24h) ?? 0,
    type: readTexts(sent.type),
    top_pair: readText(sent.top_pair),
    description: readText(sent.description),
    service_to_ir: readFlag(sent.service_to_ir),
    channel: readChannel(sent.channel),
    topic_tag: readText(sent.topic_tag),
    rating: readExchangeRating(sent),
  };
};

export type ExchangeListRow = ExchangeDetailModel;

/** Undefined for a record without an id. */
export const ExchangeListRow = (source: unknown): ExchangeListRow | undefined => {
  // A missing or invalid id has been read as 0, so one check covers both.
  const exchange = ExchangeDetailModel(source);
  return exchange.id ? exchange : undefined;
};
