import { readStoredJson, writeStoredJson } from '@/core/storage/json';
import { storage } from '@/core/storage/storage';
import type { Numeric } from '@/data/coins/numeric';
import { readFlag, readNumber, readRecord, readText } from '@/data/requests/readers';

/** Where a text is being written. */
export type Desk = {
  /** Of the draft. */
  subject: string;
  /** The message that is answered: replies are newer. */
  root?: Numeric;
};

/** What went out. */
export type Version = {
  /** By which it is known where it is published. */
  words: string;
  /** All of it, the other fields too. */
  text: string;
  /** When its writer was told to look for it in a list that had not been renewed. */
  doubtedAt?: number;
  /** Its writer knows what there is to know of it, and may send it again. */
  isTold?: boolean;
};

/** What is known of a text while somebody writes it. */
type Writing = {
  begun: number;
  /** The newest id that was there before the text; absent when nobody knows. */
  after?: number;
  /** Has got no answer yet. */
  sent?: Version;
};

type Writer = number | string;

/** Whose draft each subject shows: what is known of a text is for its writer alone. */
const writers = new Map<string, Writer>();

const getKey = (subject: string, writer: Writer = '') => `writing:${writer}:${subject}`;
const keyOf = ({ subject }: Desk) => getKey(subject, writers.get(subject));

export const noteWriter = (subject: string, writer: Writer) => void writers.set(subject, writer);

/** With the draft of a guest who has signed in. */
export const moveWriting = (subject: string, from: Writer, to: Writer) => {
  const writing = storage.get(getKey(subject, from));
  if (writing) storage.set(getKey(subject, to), writing);
  storage.remove(getKey(subject, from));
};

const readVersion = (value: unknown): Version | undefined => {
  const { words, text, doubtedAt, isTold } = readRecord(value);
  if (typeof text !== 'string') return undefined;
  return { words: readText(words), text, doubtedAt: readNumber(doubtedAt), isTold: readFlag(isTold) };
};

export const readWriting = (desk: Desk): Writing | undefined => {
  const { root, begun, after, sent } = readRecord(readStoredJson(keyOf(desk)));
  // a text that now answers another message is not known there
  if (root !== String(desk.root ?? '')) return undefined;
  return { begun: readNumber(begun) ?? 0, after: readNumber(after), sent: readVersion(sent) };
};

export const writeWriting = (desk: Desk, writing: Writing) =>
  writeStoredJson(keyOf(desk), { ...writing, root: String(desk.root ?? '') });

/** For the first key of another text. */
export const forgetWriting = (desk: Desk) => storage.remove(keyOf(desk));
