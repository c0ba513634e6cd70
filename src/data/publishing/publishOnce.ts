import { getLetters } from '@/core/utils/text';
import type { Numeric } from '@/data/coins/numeric';
import { isRefusal } from '@/data/requests/errors';

import { findArrived } from './lostAnswer';
import { type Desk, readWriting, type Version, writeWriting } from './writing';

const MOST_PAGES = 5;

type Row = { id?: Numeric };

/** Where texts are published: a chat, the thread of a message, the topics about a coin. */
export type Place<PlaceRow extends Row> = Desk & {
  /** What has ids of one sequence. */
  kind: 'message' | 'comment' | 'topic';
  /** What stands there, the newest first, in pages from 1 on; `oldest` ends the former one. The last one is empty. */
  getPage: (page: number, oldest?: PlaceRow) => Promise<PlaceRow[]>;
  /** The words by which a text of the signed-in user is known; undefined for what others have written. */
  readOwn: (row: PlaceRow) => string | undefined;
};

/** Another wording of the text, which had got no answer, has arrived. */
export class FormerVersionArrived extends Error {}

/** The newest text of each kind that this phone has published, from whichever draft. */
const published = new Map<string, number>();

const newest = (...ids: (Numeric | undefined)[]) => Math.max(...ids.map((id) => Number(id ?? 0)));

/** Asks what is there already: none of that can be the text which somebody is writing now. */
export const noteWhatIsThere = async <PlaceRow extends Row>(place: Place<PlaceRow>) => {
  const held = readWriting(place);
  if (held?.after !== undefined || held?.sent) return;
  const begun = Date.now();
  writeWriting(place, { begun });
  const page = await place.getPage(1).catch(() => undefined);
  const current = readWriting(place);
  // once the text has been sent, it may be on the page
  if (!page || current?.begun !== begun || current.sent) return;
  writeWriting(place, { begun, after: newest(place.root, current.after, ...page.map(({ id }) => id)) });
};

/** The user's own text, if it has come since. Fails when nobody can tell: what reads alike may be older. */
const findOwn = async <PlaceRow extends Row>(place: Place<PlaceRow>, { words }: Version, after?: number) => {
  if (after === undefined) throw new Error('Nobody knows what was there before');
  const letters = getLetters(words);
  let oldest: PlaceRow | undefined;
  for (let page = 1; page <= MOST_PAGES; page += 1) {
    const rows = await place.getPage(page, oldest);
    const found = rows.find((row) => Number(row.id) > after && getLetters(place.readOwn(row) ?? '') === letters);
    if (found) return found;
    oldest = rows.at(-1);
    if (!oldest || Number(oldest.id) <= after) return undefined;
  }
  throw new Error('Too much has come since');
};

type Publication<Reply, PlaceRow extends Row> = {
  place: Place<PlaceRow>;
  version: Version;
  send: () => Promise<Reply>;
  /** A changed text is another version of the same, not another text. */
  hasVersions?: boolean;
};

/**
 * Publishes a text once, although answers get lost, the app is ended and the button is pressed again. That it has arrived
 * is proved by its id; the words only choose among what is new.
 */
export const publishOnce = async <Reply extends Row | undefined, PlaceRow extends Row & Reply>({
  place,
  version,
  send,
  hasVersions = false,
}: Publication<Reply, PlaceRow>): Promise<Reply> => {
  const writing = readWriting(place) ?? { begun: Date.now() };
  const { begun } = writing;
  let { after, sent } = writing;

  /** What comes next is newer than this. */
  const settle = (reply: Reply) => {
    const id = reply?.id;
    after = id === undefined ? undefined : newest(after, id);
    if (id !== undefined) published.set(place.kind, newest(published.get(place.kind), id));
    writeWriting(place, { begun, after });
    return reply;
  };

  if (sent) {
    const arrived = await findOwn(place, sent, after).catch(() => undefined);
    if (arrived) {
      settle(arrived);
      if (sent.text === version.text) return arrived;
      if (hasVersions) throw new FormerVersionArrived();
      sent = undefined;
    }
  }

  if (after !== undefined) after = newest(after, published.get(place.kind));
  writeWriting(place, { begun, after, sent: version });
  try {
    return settle(await send());
  } catch (failure) {
    if (isRefusal(failure)) writeWriting(place, { begun, after, sent });
    return settle(await findArrived(failure, () => findOwn(place, version, after)));
  }
};
