import { readRecord, readText } from '@/data/requests/readers';

/** From which list a picked value came. */
export const Lists = { Coins: 0, Pairs: 1, Times: 2, Types: 3, Exchanges: 4 } as const;

/** A choice as its source has it. */
export type SelectEntry = Record<string, unknown>;

/** Undefined when the entry could not be shown. */
export const readEntry = (value: unknown): SelectEntry | undefined => {
  const entry = readRecord(value);
  return readText(entry.name) || readText(entry.title) ? entry : undefined;
};

/** Where an idea sees the price going. */
export const IDEA_DIRECTIONS: SelectEntry[] = [
  { id: 1, title: 'صعودی' },
  { id: 0, title: 'خنثی' },
  { id: -1, title: 'نزولی' },
];

export const getEntryLabel = (entry: SelectEntry, isExchange: boolean) =>
  readText(isExchange ? entry.name : entry.title);

export const searchEntries = (entries: SelectEntry[], search: string) => {
  const wanted = search.trim().toLowerCase();
  if (!wanted) return entries;
  return entries.filter((entry) => readText(entry.symbol).toLowerCase().includes(wanted));
};
