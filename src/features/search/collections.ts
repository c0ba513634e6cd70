import type { Language } from '@/core/language/language';
import { readRecord, readText } from '@/data/requests/readers';

/** What the search service searches, in the order in which it is shown unless the servers say otherwise. */
const names = ['asset', 'news', 'article', 'idea', 'exchange', 'gold-platforms'] as const;

export type CollectionName = (typeof names)[number];

const onlyInPersian: CollectionName[] = ['news', 'article', 'idea'];

export type SearchCollectionSpec = {
  collection: CollectionName;
  /** The parameters that the service keeps under this name. */
  preset: string;
  /** Without one the app has a title of its own. */
  title?: string;
};

const findName = (value: unknown) => names.find((name) => name === value);

const readTitle = (entry: Record<string, unknown>, language: Language) =>
  [entry[`${language}_title`], entry[`${language}_name`], readRecord(entry.title)[language]]
    .map((title) => readText(title).trim())
    .find(Boolean);

const readSpec = (value: unknown, language: Language): SearchCollectionSpec | undefined => {
  const plain = findName(value);
  if (plain) return { collection: plain, preset: plain };
  const entry = readRecord(value);
  const collection = findName(entry.collection_name ?? entry.collection ?? entry.name ?? entry.key);
  if (!collection) return undefined;
  return { collection, preset: readText(entry.preset).trim() || collection, title: readTitle(entry, language) };
};

/** The collections to search: as the servers list them, each once. */
export const resolveSearchCollections = (configured: unknown, language: Language) => {
  const found = new Map<CollectionName, SearchCollectionSpec>();
  for (const entry of Array.isArray(configured) ? configured : names) {
    const spec = readSpec(entry, language);
    if (!spec || found.has(spec.collection)) continue;
    if (language === 'fa' || !onlyInPersian.includes(spec.collection)) found.set(spec.collection, spec);
  }
  return [...found.values()];
};
