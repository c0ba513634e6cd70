import { getMarketKind, type MarketKind } from '@/data/coins/marketKind';
import { readList, readRecord } from '@/data/requests/readers';

import type { ListCoin } from './models';

type Asset = Partial<ListCoin> | null | undefined;

/** Priced in dollars all over the world, so that the Toman price comes second. */
const usdFirst: Partial<Record<MarketKind, { ids: number[]; slugs: string[] }>> = {
  gold: { ids: [27482], slugs: ['gold-ounce'] },
};

export const isStableCoin = (tags: unknown) =>
  readList(tags, readRecord).some(({ slug }) => typeof slug === 'string' && slug.toLowerCase() === 'stablecoin');

export const isUsdFirstMarketAsset = (kind: MarketKind, asset: Asset) => {
  const first = usdFirst[kind];
  if (!first || !asset) return false;
  return first.ids.includes(Number(asset.id)) || first.slugs.includes(asset.slug ?? '');
};

/** Whether people reckon the asset in Toman: its Toman price stands first then, and its changes are in Toman. */
export const isTomanFirst = (asset: Asset, kind = getMarketKind(asset)) =>
  kind === 'crypto' ? isStableCoin(asset?.tags) : !isUsdFirstMarketAsset(kind, asset);
