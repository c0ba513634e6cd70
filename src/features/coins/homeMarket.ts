import { getLocalizedLabel } from '@/core/language/labels';
import type { Language } from '@/core/language/language';
import { readTags } from '@/data/coins/coin';
import type { MarketKind } from '@/data/coins/marketKind';
import { getPriceChange } from '@/data/coins/priceChange';
import { readPricedAt } from '@/data/coins/pricedAt';
import { readFlag, readId, readNumber, readRecord, readText } from '@/data/requests/readers';

import { isTomanFirst } from './currency';
import type { HomeMarketAsset, ListCoin } from './models';

type Asset = Partial<ListCoin> | null | undefined;

/** What every list request of the kind asks for. */
export const HOME_MARKET_BASE_QUERY: Record<MarketKind, Record<string, string>> = {
  crypto: {},
  gold: { tag: 'golds' },
  fiat: {},
};

const hiddenIds: Partial<Record<MarketKind, number[]>> = { fiat: [24900] };

export const HOME_MARKET_PREVIEW_LENGTH = 15;

const adFields = ['banner_destination', 'position_obj', 'logo_url', 'exchange_name', 'title', 'button_text'] as const;

const periods = ['1h', '24h', '7d', '30d', '3m', '6m', '1y', 'ytd', 'all'] as const;

const figureFields = [
  ...(['rank', 'usd', 'toman', 'market_cap'] as const),
  ...periods.map((period) => `price_change_percent_${period}` as const),
  ...periods.map((period) => `price_change_percent_irt_${period}` as const),
];

export const isHiddenHomeMarketAsset = (kind: MarketKind, asset: { id?: unknown } | null | undefined) => {
  const id = readId(asset?.id);
  return id !== undefined && Boolean(hiddenIds[kind]?.includes(id));
};

/** Undefined for a row that is neither an asset nor an ad. */
const readAsset = (row: Record<string, unknown>, place: number): HomeMarketAsset | undefined => {
  const id = readId(row.id);
  const isAd = readText(row.banner_destination) !== '';
  if (!isAd && (id === undefined || typeof row.slug !== 'string')) return undefined;
  const asset: HomeMarketAsset = {
    id: id ?? -place,
    slug: readText(row.slug),
    symbol: readText(row.symbol),
    name: readText(row.name),
    fa_name: readText(row.fa_name),
    fa_symbol: readText(row.fa_symbol),
    logo: readText(row.logo),
    color: readText(row.color),
    tags: readTags(row.tags),
    deprecated: readFlag(row.deprecated),
    pricedAt: readPricedAt(row),
  };
  if (isAd) for (const field of adFields) asset[field] = readText(row[field]);
  for (const field of figureFields) {
    const figure = readNumber(row[field]);
    if (figure !== undefined) asset[field] = figure;
  }
  return asset;
};

/** The rows of a market list as the app uses them; those that are no asset and no ad are dropped. */
export const normalizeHomeMarketAssets = (rows: unknown, kind?: MarketKind): HomeMarketAsset[] => {
  if (!Array.isArray(rows)) throw new Error('Invalid market list response');
  const assets: HomeMarketAsset[] = [];
  for (const row of rows) {
    const asset = readAsset(readRecord(row), assets.length + 1);
    if (asset && (asset.banner_destination || !kind || !isHiddenHomeMarketAsset(kind, asset))) assets.push(asset);
  }
  return assets;
};

/** The change that a market row shows: in Toman for what is bought in Toman. Absent when there is none. */
export const getHomeMarketChange = (asset: Asset, kind: MarketKind, period = '24h') => {
  const usd = getPriceChange(asset, period);
  return isTomanFirst(asset, kind) ? (getPriceChange(asset, period, 'irt') ?? usd) : usd;
};

export const getHomeMarketAssetName = (asset: Asset, kind: MarketKind, language: Language) => {
  if (kind === 'crypto') return asset?.symbol ?? '';
  return getLocalizedLabel({ name: asset?.name, fa_name: asset?.fa_symbol || asset?.fa_name }, language);
};

/** The first rows, for the home tab. */
export const getHomeMarketPreview = <Row extends { id: number }>(assets: Row[], kind?: MarketKind) =>
  (kind ? assets.filter((asset) => !isHiddenHomeMarketAsset(kind, asset)) : assets).slice(
    0,
    HOME_MARKET_PREVIEW_LENGTH,
  );

/** Currencies have a second change column in place of the buy button. */
export const getExtraChangePeriod = (kind: MarketKind | undefined, period: string) => {
  if (kind !== 'fiat') return undefined;
  return period === '7d' ? '30d' : '7d';
};
