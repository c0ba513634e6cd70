import type { Asset } from './data/asset.ts';
import { sample } from './samples.ts';

/** Hub tags made by users for coins that had none, by the coin's slug. */
const created = sample(() => new Map<string, { id: number; name: string }>());

const tagName = (slug: string, symbol: string): string => `${slug}-${symbol.toLowerCase()}`;

export const topicTagOf = (asset: Asset): string => {
  if (!asset.noTopicTag) return tagName(asset.slug, asset.symbol);
  return created.value.get(asset.slug)?.name ?? '';
};

export const createTopicTag = (slug: string, symbol: string): number => {
  const tag = created.value.get(slug) ?? { id: 900 + created.value.size, name: tagName(slug, symbol) };
  created.value.set(slug, tag);
  return tag.id;
};

/** The name of a tag that is given by name or by id. */
export const readTag = (tag: string): string => {
  return [...created.value.values()].find(({ id }) => String(id) === tag)?.name ?? tag;
};
