import { readNumber, readRecord, readText } from '@/data/requests/readers';

import type { Reaction } from './reactions';

export type Id = string | number;

export const readRowId = (value: unknown): Id | undefined =>
  readText(value).trim() || (typeof value === 'number' && Number.isFinite(value) ? value : undefined);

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

export const readHeadline = (value: unknown): Headline => {
  const sent = readRecord(value);
  return { title: readText(sent.title), imageUrl: readText(sent.image_url), thumbnail: readText(sent.thumbnail) };
};

export const readAdRow = (value: unknown): AdRow => {
  const sent = readRecord(value);
  const ad = {
    destination: readText(sent.banner_destination),
    buttonText: readText(sent.button_text),
    logoUrl: readText(sent.logo_url),
  };
  return { ...readHeadline(sent), id: readRowId(sent.id), ad };
};

/** A record, or an advertisement in its place. */
export type Row<Item> = (Item & { ad?: undefined }) | AdRow;
export type AdRow = Headline & { id?: Id; ad: Ad };

export type Page<Item> = {
  rows: Row<Item>[];
  /** Shown above the list; only the first page brings them. */
  pinned: Item[];
  meta: unknown;
};

/** The hub's topic that holds the comments. */
export const readTopicId = (value: unknown) => readNumber(value) || undefined;
