/*
 * Builds the record by which lists show an asset, its shorter brief and the chat channel it
 * belongs to. `coinRow` reads the time once and hands it to each price function, so the figures of
 * one row belong to the same moment. Numbers are rounded first and only then perhaps turned into
 * text by `worded`; an unknown figure stays undefined all the way through.
 */
import type { Asset } from './data/asset.ts';
import { findAsset } from './data/assets.ts';
import { changeOver, marketCapAt, now, type Period, priceAt, tomanAt, volumeAt } from './data/prices.ts';
import { type Ctx, origin } from './http.ts';
import { topicTagOf } from './topicTags.ts';

const USD_PERIODS: Period[] = ['1h', '24h', '7d', '30d', '3m', '6m', '1y', 'ytd', 'all'];
/**
 * Has no "6m", so rows carry no six-month change in toman.
 */
const TOMAN_PERIODS: Period[] = ['1h', '24h', '7d', '30d', '3m', '1y', 'ytd', 'all'];

/** Rounds to eight significant digits. */
export const tidy = (value: number | undefined): number | undefined =>
  value === undefined ? undefined : Number(value.toPrecision(8));

/**
 * Rounds to two decimals, so 3.14159 becomes 3.14, and passes undefined on.
 */
export const percent = (value: number | undefined): number | undefined =>
  value === undefined ? undefined : Number(value.toFixed(2));

/** The real services send some numbers as texts; here every seventh asset does. */
const worded = (asset: Asset, value: number | undefined) =>
  asset.id % 7 === 5 && value !== undefined ? String(value) : value;

/**
 * Pictures of fiat currencies are filed by slug, those of other assets by id.
 */
export const logoOf = (c: Ctx, asset: Asset): string =>
  asset.type === 'fiat'
    ? `${origin(c)}/cr-yrne/img/assets/${asset.slug}/64x64.png`
    : `${origin(c)}/cr-yrne/img/id/assets/${asset.id}/64x64.png`;

/**
 * The period becomes part of the field name, as in `price_change_percent_irt_24h`, so adding a
 * period to a list above adds a field to each live row.
 */
const percentFields = (asset: Asset, time: number): Record<string, number | string | undefined> => {
  const fields: Record<string, number | string | undefined> = {};
  for (const period of USD_PERIODS)
    fields[`price_change_percent_${period}`] = worded(asset, percent(changeOver(asset, period, time)));
  for (const period of TOMAN_PERIODS) {
    fields[`price_change_percent_irt_${period}`] = worded(asset, percent(changeOver(asset, period, time, 'irt')));
  }
  return fields;
};

/** What every list of assets shows of one. */
export const coinRow = (c: Ctx, asset: Asset) => {
  const time = now();
  // A deprecated asset gets none of the price, volume or change fields, since spreading false adds
  // nothing.
  const live = !asset.deprecated;
  return {
    id: asset.id,
    slug: asset.slug,
    name: asset.name,
    fa_name: asset.faName,
    symbol: asset.symbol,
    fa_symbol: asset.faSymbol,
    type: asset.type,
    color: asset.color,
    logo: asset.noLogo ? undefined : logoOf(c, asset),
    rank: asset.rank,
    deprecated: asset.deprecated ?? false,
    tags: asset.tags.map((slug) => ({ slug })),
    channel: channelOf(asset),
    topic_tag: topicTagOf(asset),
    comment_count: asset.id % 23,
    ...(live && {
      usd: worded(asset, tidy(priceAt(asset, time))),
      toman: worded(asset, tidy(tomanAt(asset, time))),
      market_cap: worded(asset, tidy(marketCapAt(asset, time))),
      volume: worded(asset, tidy(volumeAt(asset, time))),
      ...percentFields(asset, time),
    }),
  };
};

const GENERAL_CHANNEL = { channel_id: 10, name: 'بازار کریپتو در لحظه', show_poll: true };

/**
 * Channel 0 means no chat. Coins ranked below 60th place share the general channel; the 60th
 * itself, unranked coins and assets of other types have their own, numbered 100 plus the id.
 * `coinSummary` in chat.ts subtracts that 100 again.
 */
export const channelOf = (asset: Asset) => {
  if (asset.noChat || asset.type === 'fiat') return { channel_id: 0, name: '' };
  if (asset.type === 'coin' && (asset.rank ?? 0) > 60) return GENERAL_CHANNEL;
  return { channel_id: 100 + asset.id, name: asset.faName ?? asset.name };
};

/** The few fields by which other records name an asset. */
export const assetBrief = (c: Ctx, asset: Asset) => ({
  id: asset.id,
  slug: asset.slug,
  name: asset.name,
  fa_name: asset.faName ?? asset.name,
  symbol: asset.symbol,
  logo: logoOf(c, asset),
});

/**
 * Ids without an asset are dropped, as `flatMap` flattens the empty list away. The result can
 * therefore be shorter than `ids`, but it keeps their order and repeats.
 */
export const assetsOf = (ids: (number | string)[]): Asset[] => ids.flatMap((id) => findAsset(id) ?? []);
