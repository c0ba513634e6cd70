/*
 * Turns untyped server replies into the category shapes used by the lists and the detail screen.
 * Both readers take a record from the value first and then read it field by field: required counts
 * fall back to 0, while optional figures stay undefined so that a missing one can be told from a
 * zero. The category type is also added to the navigation's route records.
 */
import { readId, readList, readNumber, readRecord, readText } from '@/data/requests/readers';

import { readCategoryPercent } from './bullishShare';

/** Coins that share a theme. */
export type MarketCategory = {
  /** 0 for a sponsored entry without one. */
  id: number;
  name: string;
  fa_name: string;
  linked_assets: number;
  /** The best one first. */
  top_performing_assets_ids: number[];
  positive_price_change_assets?: number;
  negative_price_change_assets?: number;
  positive_percent_price_change_assets?: number;
  negative_percent_price_change_assets?: number;
  /** Only sponsored entries have one. */
  banner_destination: string;
};

/**
 * An entry needs an id other than 0 or a banner; { id: 0 } alone gives undefined, while a banner
 * alone is kept with id 0. Stored snapshots go through this reader too, so it must accept its own
 * results: a sponsored entry with id 0 passes again because its banner is kept.
 */
export const readCategory = (value: unknown): MarketCategory | undefined => {
  const sent = readRecord(value);
  const id = readId(sent.id);
  const banner = readText(sent.banner_destination);
  if (!id && !banner) return undefined;
  return {
    id: id ?? 0,
    name: readText(sent.name),
    fa_name: readText(sent.fa_name),
    linked_assets: readNumber(sent.linked_assets) ?? 0,
    top_performing_assets_ids: readList(sent.top_performing_assets_ids, readId),
    positive_price_change_assets: readNumber(sent.positive_price_change_assets),
    negative_price_change_assets: readNumber(sent.negative_price_change_assets),
    positive_percent_price_change_assets: readCategoryPercent(sent.positive_percent_price_change_assets),
    negative_percent_price_change_assets: readCategoryPercent(sent.negative_percent_price_change_assets),
    banner_destination: banner,
  };
};

/** The figures of a whole category. What the server did not send is absent. */
export type CategoriesDetailMetaModel = {
  count: number;
  /** In percent, like the shares below. */
  average_price_change_24h?: number;
  total_market_cap?: number;
  total_market_cap_24h?: number;
  total_dominance?: number;
  total_volume?: number;
  negative_price_change_assets?: number;
  positive_price_change_assets?: number;
  best_performing_asset_id?: { id: number; name: string; logo: string };
};

/**
 * The name decides whether there is a best coin at all. With a name but no readable id the coin is
 * kept under id 0, so a user of the id must allow for 0.
 */
const readBestAsset = (value: unknown) => {
  const { id, name, logo } = readRecord(value);
  const title = readText(name);
  return title ? { id: readId(id) ?? 0, name: title, logo: readText(logo) } : undefined;
};

/**
 * Shares its name with the type above, which TypeScript permits because types and values have
 * separate namespaces. A null or absent value still gives an object, with a count of 0.
 */
export const CategoriesDetailMetaModel = (value?: unknown): CategoriesDetailMetaModel => {
  const sent = readRecord(value);
  return {
    count: readNumber(sent.count) ?? 0,
    average_price_change_24h: readNumber(sent.average_price_change_24h),
    total_market_cap: readNumber(sent.total_market_cap),
    total_market_cap_24h: readNumber(sent.total_market_cap_24h),
    total_dominance: readNumber(sent.total_dominance),
    total_volume: readNumber(sent.total_volume),
    negative_price_change_assets: readNumber(sent.negative_price_change_assets),
    positive_price_change_assets: readNumber(sent.positive_price_change_assets),
    best_performing_asset_id: readBestAsset(sent.best_performing_asset_id),
  };
};

/**
 * TypeScript merges this interface with the one in the routes module, so its other records remain
 * and the module itself needs no import from this feature.
 */
declare module '@/ui/navigation/routes' {
  interface RouteRecords {
    category: MarketCategory;
  }
}
