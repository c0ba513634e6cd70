/** The record in a value that came from outside, an empty one when it holds something else. */
export const readRecord = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Record<string, unknown>) : {};

/** Whether such a value is a number by which the servers know a record. */
export const isId = (value: unknown): value is number => Number.isSafeInteger(value) && Number(value) > 0;

/** The text in such a value, an empty one when it holds something else. */
export const readText = (value: unknown) => (typeof value === 'string' ? value : '');

/** The list in a reply. One that should hold a list and does not is an empty list. */
export const readList = <Item = unknown>(value: unknown): Item[] => (Array.isArray(value) ? (value as Item[]) : []);
