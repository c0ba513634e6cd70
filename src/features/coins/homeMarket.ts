import type { Language } from '@/core/language/language';
import type { MarketKind } from '@/data/coins/marketKind';
import { readNumeric } from '@/data/coins/numeric';
import { readList, readRecord } from '@/data/requests/readers';

import { isStableCoin } from './coinList';
import type { HomeMarketAsset, ListCoin } from './models';

type Asset = Partial<ListCoin> | null | undefined;

/** What every list request of the kind asks for. */
export const HOME_MARKET_BASE_QUERY: Record<MarketKind, Record<string, string>> = {
  crypto: {},
  gold: { tag: 'golds' },
  fiat: {},
};

const hiddenIds: Partial<Record<MarketKind, number[]>> = { fiat: [24900] };

/** Priced in dollars all over the world, so that the Toman price comes second. */
const usdFirst: Partial<Record<MarketKind, { ids: number[]; slugs: string[] }>> = {
  gold: { ids: [27482], slugs: ['gold-ounce'] },
};

const previewLength = 15;

const textFields = ['symbol', 'name', 'fa_name', 'fa_symbol', 'logo', 'color'] as const;

const adFields = ['banner_destination', 'position_obj', 'logo_url', 'exchange_name', 'title', 'button_text'] as const;

const periods = ['1h', '24h', '7d', '30d', '3m', '6m', '1y', 'ytd', 'all'] as const;

const figureFields = [
  ...(['rank', 'usd', 'toman', 'market_cap'] as const),
  ...periods.map((period) => `price_change_percent_${period}` as const),
  ...periods.map((period) => `price_change_percent_irt_${period}` as const),
];

const readText = (value: unknown) => (typeof value === 'string' ? value : '');

const readTexts = <Field extends string>(row: Record<string, unknown>, fields: readonly Field[]) =>
  Object.fromEntries(fields.map((field) => [field, readText(row[field])])) as Record<Field, string>;

const readFigures = (row: Record<string, unknown>) => {
  const figures: Partial<Record<(typeof figureFields)[number], number>> = {};
  for (const field of figureFields) {
    const figure = readNumeric(row[field]);
    if (figure !== null) figures[field] = figure;
  }
  return figures;
};

const readId = (value: unknown) => {
  const id = readNumeric(value);
  return id !== null && Number.isSafeInteger(id) && id > 0 ? id : undefined;
};

const isAd = (row: Record<string, unknown>) => readText(row.banner_destination) !== '';

const readTags = (tags: unknown) =>
  readList(tags).flatMap((tag) => {
    const { slug } = readRecord(tag);
    return typeof slug === 'string' ? [{ slug }] : [];
  });

export const isHiddenHomeMarketAsset = (kind: MarketKind, asset: { id?: unknown } | null | undefined) => {
  const id = readNumeric(asset?.id);
  return id !== null && Boolean(hiddenIds[kind]?.includes(id));
};

/** The rows of a market list as the app uses them; those that are no asset and no ad are dropped. */
export const normalizeHomeMarketAssets = (rows: unknown, kind?: MarketKind): HomeMarketAsset[] => {
  if (!Array.isArray(rows)) throw new Error('Invalid market list response');
  const isShown = (row: Record<string, unknown>) =>
    isAd(row) ||
    (readId(row.id) !== undefined && typeof row.slug === 'string' && !(kind && isHiddenHomeMarketAsset(kind, row)));
  return rows
    .map(readRecord)
    .filter(isShown)
    .map((row, index) => ({
      id: readId(row.id) ?? -(index + 1),
      slug: readText(row.slug),
      ...(isAd(row) && readTexts(row, adFields)),
      ...readTexts(row, textFields),
      tags: readTags(row.tags),
      deprecated: row.deprecated === true,
      ...readFigures(row),
    }));
};

export const isUsdFirstMarketAsset = (kind: MarketKind, asset: Asset) => {
  const first = usdFirst[kind];
  if (!first || !asset) return false;
  return first.ids.includes(Number(asset.id)) || first.slugs.includes(asset.slug ?? '');
};

/** The change that a market row shows: in Toman for what is bought in Toman. Absent when there is none. */
export const getHomeMarketChange = (asset: Asset, kind: MarketKind, period = '24h') => {
  const record = readRecord(asset);
  const usd = readNumeric(record[`price_change_percent_${period}`]) ?? undefined;
  const isInDollars = kind === 'crypto' ? !isStableCoin(record.tags) : isUsdFirstMarketAsset(kind, asset);
  return isInDollars ? usd : (readNumeric(record[`price_change_percent_irt_${period}`]) ?? usd);
};

export const getHomeMarketAssetName = (asset: Asset, kind: MarketKind, language: Language) => {
  if (kind === 'crypto') return asset?.symbol ?? '';
  const name = asset?.name ?? '';
  return language === 'fa' ? asset?.fa_symbol || asset?.fa_name || name : name;
};

/** The first rows, for the home tab. */
export const getHomeMarketPreview = <Row extends { id: number }>(assets: Row[], kind?: MarketKind) =>
  (kind ? assets.filter((asset) => !isHiddenHomeMarketAsset(kind, asset)) : assets).slice(0, previewLength);

/** Currencies have a second change column in place of the buy button. */
export const getExtraChangePeriod = (kind: MarketKind | undefined, period: string) => {
  if (kind !== 'fiat') return undefined;
  return period === '7d' ? '30d' : '7d';
};
