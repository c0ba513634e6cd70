import { readStoredJson, writeStoredJson } from '@/core/storage/json';
import { storage } from '@/core/storage/storage';
import type { Numeric } from '@/data/coins/numeric';
import { readFlag, readNumber, readRecord, readText } from '@/data/requests/readers';

/** Which of the texts that somebody is writing. */
export type DraftKey = {
  subject: string;
  /** The message that is answered: replies are newer. */
  root?: Numeric;
};

/** A text that has been sent and has got no answer. */
export type SentText = {
  /** By which it is known where it is published. */
  words: string;
  /** All of it, the other fields too. */
  text: string;
  /** When its writer was told to look for it in a list that had not been renewed. */
  doubtedAt?: number;
  /** Its writer knows what there is to know: the next press sends it again, unless it is found. */
  mayRepeat?: boolean;
};

/** What is known of a text while somebody writes it. */
export type Writing = {
  /** Tells whether a late answer is still about the same text. */
  begun: number;
  /** The newest id that was there before the text; absent when nobody knows. */
  newestBefore?: number;
  /** Where texts are rewritten: the newest one that may be this. Its writer sees it when they look. Not stored. */
  candidate?: number;
  sent?: SentText;
};

type Writer = number | string;

/** Whose draft each subject shows: what is known of a text is for its writer alone. */
const writers = new Map<string, Writer>();

const getKey = (subject: string, writer: Writer = '') => `writing:${writer}:${subject}`;
const keyOf = ({ subject }: DraftKey) => getKey(subject, writers.get(subject));

export const noteWriter = (subject: string, writer: Writer) => void writers.set(subject, writer);

/** With the draft of a guest who has signed in. */
export const moveWriting = (subject: string, from: Writer, to: Writer) => {
  const writing = storage.get(getKey(subject, from));
  if (writing) storage.set(getKey(subject, to), writing);
  storage.remove(getKey(subject, from));
};

const readSent = (value: unknown): SentText | undefined => {
  const { words, text, doubtedAt, isTold } = readRecord(value);
  if (typeof text !== 'string') return undefined;
  return { words: readText(words), text, doubtedAt: readNumber(doubtedAt), mayRepeat: readFlag(isTold) };
};

export const readWriting = (draft: DraftKey): Writing | undefined => {
  const { root, begun, after, sent } = readRecord(readStoredJson(keyOf(draft)));
  // a text that now answers another message is not known there
  if (root !== String(draft.root ?? '')) return undefined;
  return { begun: readNumber(begun) ?? 0, newestBefore: readNumber(after), sent: readSent(sent) };
};

/** The names in the storage stay as they are: a text that was sent before an update is still found after it. */
export const storeWriting = (draft: DraftKey, { begun, newestBefore: after, sent }: Writing) => {
  const { mayRepeat: isTold, ...text } = sent ?? {};
  writeStoredJson(keyOf(draft), { root: String(draft.root ?? ''), begun, after, sent: sent && { ...text, isTold } });
};

/** For the first key of another text. */
export const forgetWriting = (draft: DraftKey) => storage.remove(keyOf(draft));

export const getNewestId = (...ids: (Numeric | undefined)[]) => Math.max(...ids.map((id) => Number(id ?? 0)));

/** The newest text of each kind that this phone has published, from whichever draft. */
const published = new Map<string, number>();

export const noteSending = (place: DraftKey & { kind: string }, writing: Writing, sent: SentText) => {
  const newest = writing.candidate ?? writing.newestBefore;
  // what is there by now is another text
  if (newest !== undefined) writing.newestBefore = getNewestId(newest, published.get(place.kind));
  storeWriting(place, { ...writing, sent });
};

export const noteArrival = (place: DraftKey & { kind: string }, writing: Writing, reply?: { id?: Numeric }) => {
  const id = readNumber(reply?.id);
  published.set(place.kind, getNewestId(published.get(place.kind), id));
  // what is written next is newer
  writing.newestBefore = id === undefined ? undefined : getNewestId(writing.newestBefore, id);
  writing.sent = undefined;
  storeWriting(place, writing);
};

/**
 * Nobody can tell whether it has arrived: its writer is told to look for it. They may send it again once the list has been
 * renewed, or when they have been told twice.
 */
export const noteUnknown = async (place: DraftKey, writing: Writing, sent: SentText, renewal?: Promise<boolean>) => {
  const { words, text, doubtedAt, mayRepeat } = sent;
  const newestBefore = writing.candidate ?? writing.newestBefore;
  if (renewal && !mayRepeat && doubtedAt === undefined) {
    const now = Date.now();
    storeWriting(place, { ...writing, sent: { words, text, doubtedAt: now } });
    if (!(await renewal) || readWriting(place)?.sent?.doubtedAt !== now) return;
  }
  storeWriting(place, { ...writing, newestBefore, sent: { words, text, mayRepeat: true } });
};
