/*
 * Joins coins, metals and currencies into one list and finds an asset through two maps, trying the
 * id first and then the slug.
 */
import type { Asset } from './asset.ts';
import { coins } from './coins.ts';
import { fiats } from './fiats.ts';
import { golds } from './golds.ts';

export const assets: Asset[] = [...coins, ...golds, ...fiats];

const byId = new Map(assets.map((asset) => [String(asset.id), asset]));
const bySlug = new Map(assets.map((asset) => [asset.slug, asset]));

export const findAsset = (idOrSlug: string | number): Asset | undefined => {
  return byId.get(String(idOrSlug)) ?? bySlug.get(String(idOrSlug));
};
