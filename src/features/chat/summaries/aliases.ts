import { readRecord } from '@/data/requests/readers';

type Sent = Record<string, unknown>;

/** The value under the first of the names that says anything; an empty list does. */
export const findSet = (record: Sent, ...names: string[]) => names.map((name) => record[name]).find(Boolean);

/** The same, where 0 and an empty text count. */
export const findPresent = (record: Sent, ...names: string[]) =>
  names.map((name) => record[name]).find((value) => value !== undefined && value !== null);

/** The summary itself, which the service wraps up to twice. */
export const unwrapSummary = (value: unknown): Sent => {
  const record = readRecord(value);
  return record.data ? readRecord(record.data) : record;
};
