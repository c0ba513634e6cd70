import { getLetters } from '@/core/utils/text';
import { lookBriefly } from '@/data/changes/sendAndCheck';
import type { Numeric } from '@/data/coins/numeric';

import { type DraftKey, getNewestId, readWriting, storeWriting, type Writing } from './writing';

const MOST_PAGES = 5;

export type Row = { id?: Numeric };

/** Where texts are published: a chat, the thread of a message, the topics about a coin. */
export type Place<PlaceRow extends Row> = DraftKey & {
  /** What has ids of one sequence. */
  kind: string;
  /** What stands there, the newest first, in pages from 1 on; `oldest` ends the former one. The last one is empty. */
  getPage: (page: number, oldest?: PlaceRow) => Promise<PlaceRow[]>;
  /** The words by which a text of the signed-in user is known; undefined for what others have written. */
  readOwn: (row: PlaceRow) => string | undefined;
  /** Texts may read otherwise there than they were written: pictures stand for signs, titles for links. */
  rewrites?: boolean;
};

const askForNewestId = async <PlaceRow extends Row>(place: Place<PlaceRow>) => {
  const held = readWriting(place);
  if (held?.sent) return;
  const begun = Date.now();
  storeWriting(place, { begun, newestBefore: held?.newestBefore });
  const page = await place.getPage(1).catch(() => undefined);
  const current = readWriting(place);
  // once the text has been sent, it may be on the page
  if (!page || current?.begun !== begun || current.sent) return;
  const ids = page.map(({ id }) => id);
  storeWriting(place, { begun, newestBefore: getNewestId(place.root, current.newestBefore, ...ids) });
};

/** The last question of each draft. */
const questions = new Map<string, Promise<void>>();

/** Notes the newest id that is there already: what somebody is writing now will have a newer one. */
export const noteNewestId = <PlaceRow extends Row>(place: Place<PlaceRow>) => {
  const question = askForNewestId(place);
  questions.set(place.subject, question);
  return question;
};

/** Whoever sends a word or two may be quicker than the answer: they wait for it, but for a second at most. */
export const waitForNewestId = ({ subject }: DraftKey) => lookBriefly(async () => questions.get(subject), 1000);

/** The user's own text with these words, if it has come since. Fails when nobody can tell; notes a `candidate`, if any. */
export const findText = async <PlaceRow extends Row>(place: Place<PlaceRow>, words: string, writing: Writing) => {
  const { newestBefore } = writing;
  if (newestBefore === undefined) throw new Error('Nobody knows what was there before');
  const letters = getLetters(words);
  const own: PlaceRow[] = [];
  let oldest: PlaceRow | undefined;
  for (let page = 1; page <= MOST_PAGES; page += 1) {
    const rows = await place.getPage(page, oldest);
    own.push(...rows.filter((row) => Number(row.id) > newestBefore && place.readOwn(row) !== undefined));
    const found = own.find((row) => getLetters(place.readOwn(row) ?? '') === letters);
    if (found) return found;
    oldest = rows.at(-1);
    if (Number(oldest?.id) > newestBefore) continue;
    if (!place.rewrites || !own.length) return undefined;
    writing.candidate = getNewestId(...own.map(({ id }) => id));
    throw new Error('Nobody knows which text this is');
  }
  throw new Error('Too much has come since');
};
