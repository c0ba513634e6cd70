import { readKey, readList, readMoment, readNumber, readRecord, readRows, readText } from '@/data/requests/readers';

import type { Reaction, VotedId, VotedRecord } from './reactions';

export type Id = string | number;

export const readReaction = (value: unknown): Reaction | undefined =>
  value === 'like' || value === 'dislike' ? value : undefined;

/** An advertisement among the rows. */
export type Ad = {
  /** Outside the app. */
  destination: string;
  buttonText: string;
  logoUrl: string;
};

/** What a row and a slide show. */
export type Headline = { title: string; imageUrl: string; thumbnail: string };

const readHeadline = (value: unknown): Headline => {
  const sent = readRecord(value);
  return { title: readText(sent.title), imageUrl: readText(sent.image_url), thumbnail: readText(sent.thumbnail) };
};

/** What articles and news have in common. */
export type Entry = Headline &
  VotedRecord & {
    /** In milliseconds. */
    createdAt?: number;
    comments?: number;
    ad?: undefined;
  };

export const readEntry = (value: unknown, kind: VotedId['kind']): Entry | undefined => {
  const sent = readRecord(value);
  const id = readKey(sent.id);
  if (id === undefined) return undefined;
  return {
    ...readHeadline(sent),
    kind,
    id,
    entityId: readKey(sent.entity_id),
    createdAt: readMoment(sent.create_date),
    comments: readNumber(sent.comment_count),
    likes: readNumber(sent.likes) ?? 0,
    dislikes: readNumber(sent.dislikes) ?? 0,
    reaction: readReaction(sent.user_reaction),
  };
};

const readAdRow = (value: unknown): AdRow => {
  const sent = readRecord(value);
  const ad = {
    destination: readText(sent.banner_destination),
    buttonText: readText(sent.button_text),
    logoUrl: readText(sent.logo_url),
  };
  return { ...readHeadline(sent), id: readKey(sent.id), ad };
};

/** A record, or an advertisement in its place. */
export type Row<Item extends Entry> = Item | AdRow;
export type AdRow = Headline & { id?: Id; ad: Ad };

export type Page<Item extends Entry> = {
  rows: Row<Item>[];
  /** Shown above the list; only the first page brings them. */
  pinned: Item[];
  meta: unknown;
};

type PageFields<Item> = {
  readItem: (value: unknown) => Item | undefined;
  /** An advertisement is known by this field, even by an empty one. */
  adField: string;
  pinnedField: string;
};

export const readPage = <Item extends Entry>(
  { data, meta }: { data: unknown; meta?: unknown },
  { readItem, adField, pinnedField }: PageFields<Item>,
): Page<Item> => ({
  rows: readRows(data, (value): Row<Item> | undefined =>
    adField in readRecord(value) ? readAdRow(value) : readItem(value),
  ),
  pinned: readList(readRecord(meta)[pinnedField], readItem),
  meta,
});

/** The hub's topic that holds the comments. */
export const readTopicId = (value: unknown) => readNumber(value) || undefined;
