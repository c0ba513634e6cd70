import { readTime } from '@/core/dates/dates';
import { isWebAddress } from '@/core/utils/links';

// What comes from outside (replies, stored copies, links, pushes) is read with these, field by field: a field of a wrong
// kind counts as absent, so that nothing a server sends can blank a page.

/** The record in a value, an empty one when it holds something else. */
export const readRecord = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Record<string, unknown>) : {};

/** The text in a value, an empty one when it holds something else. */
export const readText = (value: unknown) => (typeof value === 'string' ? value : '');

/** The address of a web page in a value; empty for anything that is opened otherwise. */
export const readWebAddress = (value: unknown) => {
  const address = readText(value).trim();
  return isWebAddress(address) ? address : '';
};

/** The number in a value. Servers send figures as JSON numbers or as texts such as "0.52". */
export const readNumber = (value: unknown): number | undefined => {
  if (typeof value !== 'number' && (typeof value !== 'string' || value.trim() === '')) return undefined;
  const number = Number(value);
  return Number.isFinite(number) ? number : undefined;
};

/** No record is as old: a 0 or a lone year would be read as seconds of 1970. */
const OLDEST_MOMENT = Date.UTC(1971, 0);

/** The time in a value, in milliseconds, whichever way it was sent. */
export const readMoment = (value: unknown) => {
  const time = readTime(value);
  return time > OLDEST_MOMENT ? time : undefined;
};

/** Whether a value says yes. */
export const readFlag = (value: unknown) => value === true;

/** Whether such a value is a number by which the servers know a record. */
export const isId = (value: unknown): value is number => Number.isSafeInteger(value) && Number(value) > 0;

/** The id in a value, a number above 0 whichever way it was sent. */
export const readId = (value: unknown) => {
  const id = readNumber(value);
  return isId(id) ? id : undefined;
};

/** What identifies a record that may be known by a number or by a text; undefined when it has neither. */
export const readKey = (value: unknown) => {
  if (typeof value === 'string') return value.trim() || undefined;
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
};

/** The words in a value, without blanks around them. A text made of digits may be sent as a number. */
export const readWords = (value: unknown) => String(readKey(value) ?? '');

/** The entries of a list, read one by one; those that come out undefined are dropped. No list is an empty one. */
export const readList = <Item>(value: unknown, readItem: (entry: unknown) => Item | undefined): Item[] =>
  Array.isArray(value) ? value.map(readItem).filter((item) => item !== undefined) : [];

/** A reply of which no row can be used has failed: an empty list would take away what was shown before. */
export const requireUsable = <Item>(rows: unknown, items: Item[]) => {
  if (Array.isArray(rows) && rows.length && !items.length) throw new Error('No row of the reply can be used');
  return items;
};

/** The rows of a reply, read one by one like any list. */
export const readRows = <Item>(rows: unknown, readItem: (row: unknown) => Item | undefined) =>
  requireUsable(rows, readList(rows, readItem));

/** The texts in a list. */
export const readTexts = (value: unknown) => readList(value, (entry) => readText(entry) || undefined);
