import { getLetters } from '@/core/utils/text';
import { lookBriefly } from '@/data/changes/sendAndCheck';
import type { Numeric } from '@/data/coins/numeric';
import { isRefusal, isTimeOut } from '@/data/requests/errors';
import { readNumber } from '@/data/requests/readers';

import { sendAndFind, UnknownOutcome } from './lostAnswer';
import { type Desk, readWriting, type Version, writeWriting } from './writing';

const MOST_PAGES = 5;

type Row = { id?: Numeric };

/** Where texts are published: a chat, the thread of a message, the topics about a coin. */
export type Place<PlaceRow extends Row> = Desk & {
  /** What has ids of one sequence. */
  kind: string;
  /** What stands there, the newest first, in pages from 1 on; `oldest` ends the former one. The last one is empty. */
  getPage: (page: number, oldest?: PlaceRow) => Promise<PlaceRow[]>;
  /** The words by which a text of the signed-in user is known; undefined for what others have written. */
  readOwn: (row: PlaceRow) => string | undefined;
  /** Texts may read otherwise there than they were written: pictures stand for signs, titles for links. */
  rewrites?: boolean;
};

/** Another wording of the text, which had got no answer, has arrived. */
export class FormerVersionArrived extends Error {}

/** A text of the user's own that has come since, and reads otherwise where texts are rewritten. */
class OtherText extends Error {
  constructor(readonly id: number) {
    super('Nobody knows which text this is');
  }
}

/** The newest text of each kind that this phone has published, from whichever draft. */
const published = new Map<string, number>();

const newest = (...ids: (Numeric | undefined)[]) => Math.max(...ids.map((id) => Number(id ?? 0)));

const askWhatIsThere = async <PlaceRow extends Row>(place: Place<PlaceRow>) => {
  const held = readWriting(place);
  if (held?.sent) return;
  const begun = Date.now();
  writeWriting(place, { begun, after: held?.after });
  const page = await place.getPage(1).catch(() => undefined);
  const current = readWriting(place);
  // once the text has been sent, it may be on the page
  if (!page || current?.begun !== begun || current.sent) return;
  writeWriting(place, { begun, after: newest(place.root, current.after, ...page.map(({ id }) => id)) });
};

/** The last question of each subject. */
const questions = new Map<string, Promise<void>>();

/** Whoever sends a word or two may be quicker than the answer. */
const LONGEST_QUESTION = 1000;

/** Asks what is there already: none of that can be the text which somebody is writing now. */
export const noteWhatIsThere = <PlaceRow extends Row>(place: Place<PlaceRow>) => {
  const question = askWhatIsThere(place);
  questions.set(place.subject, question);
  return question;
};

/** The user's own text, if it has come since. Fails when nobody can tell: what reads alike may be older. */
const findOwn = async <PlaceRow extends Row>(place: Place<PlaceRow>, { words }: Version, after?: number) => {
  if (after === undefined) throw new Error('Nobody knows what was there before');
  const letters = getLetters(words);
  const others: PlaceRow[] = [];
  let oldest: PlaceRow | undefined;
  for (let page = 1; page <= MOST_PAGES; page += 1) {
    const rows = await place.getPage(page, oldest);
    const own = rows.filter((row) => Number(row.id) > after && place.readOwn(row) !== undefined);
    const found = own.find((row) => getLetters(place.readOwn(row) ?? '') === letters);
    if (found) return found;
    others.push(...own);
    oldest = rows.at(-1);
    if (oldest && Number(oldest.id) > after) continue;
    if (place.rewrites && others.length) throw new OtherText(newest(...others.map(({ id }) => id)));
    return undefined;
  }
  throw new Error('Too much has come since');
};

type Publication<Reply, PlaceRow extends Row> = {
  place: Place<PlaceRow>;
  version: Version;
  send: () => Promise<Reply>;
  /** A changed text is another version of the same, not another text. */
  hasVersions?: boolean;
  /**
   * Renews the list in which its writer is told to look for it, and tells whether that has worked: only then a second
   * press may write it twice. The third one may in any case.
   */
  renewList?: () => Promise<boolean>;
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
  renewList,
}: Publication<Reply, PlaceRow>): Promise<Reply> => {
  await lookBriefly(async () => questions.get(place.subject), LONGEST_QUESTION);
  const writing = readWriting(place) ?? { begun: Date.now() };
  const { begun } = writing;
  let { after, sent } = writing;

  /** What comes next is newer than this. */
  const settle = (reply: Reply) => {
    const id = readNumber(reply?.id);
    after = id === undefined ? undefined : newest(after, id);
    if (id !== undefined) published.set(place.kind, newest(published.get(place.kind), id));
    writeWriting(place, { begun, after });
    return reply;
  };

  /** The newest that whoever looks at the list has seen. */
  let seen: number | undefined;
  const look = (wanted: Version) =>
    findOwn(place, wanted, after).catch((failure: unknown) => {
      // whoever is told to look for it sees this one: it is not in question again
      if (failure instanceof OtherText) seen = failure.id;
      throw failure;
    });

  /** Before its writer is told that nobody knows whether it has arrived. */
  const noteDoubt = async ({ words, text, doubtedAt, isTold }: Version) => {
    const told = { begun, after: seen ?? after, sent: { words, text, isTold: true } };
    const renewal = renewList?.();
    if (!renewal || isTold || doubtedAt !== undefined) {
      writeWriting(place, told);
      return;
    }
    const now = Date.now();
    writeWriting(place, { begun, after, sent: { words, text, doubtedAt: now } });
    if ((await renewal) && readWriting(place)?.sent?.doubtedAt === now) writeWriting(place, told);
  };

  /** Nothing has moved while the former text was asked for. */
  let hasHung = false;
  if (sent) {
    const former = sent;
    const isSame = former.text === version.text;
    const arrived = await look(former).catch((failure: unknown) => {
      hasHung = isTimeOut(failure);
      const isNews = !former.isTold || failure instanceof OtherText;
      // whoever has been told may send it again, and another text goes out whatever has become of this one
      if (!isNews || !(isSame || hasVersions)) return undefined;
      void noteDoubt(former);
      throw new UnknownOutcome();
    });
    if (arrived) {
      settle(arrived);
      if (isSame) return arrived;
      if (hasVersions) throw new FormerVersionArrived();
      sent = undefined;
    }
    after = seen ?? after;
  }

  if (after !== undefined) after = newest(after, published.get(place.kind));
  writeWriting(place, { begun, after, sent: version });
  try {
    const outcome = sendAndFind(send, () => look(version));
    // the question has taken most of the time that anybody waits
    if (hasHung && !(await lookBriefly(() => Promise.allSettled([outcome])))) throw new UnknownOutcome();
    return settle(await outcome);
  } catch (failure) {
    if (failure instanceof UnknownOutcome) void noteDoubt(version);
    else writeWriting(place, { begun, after, sent: isRefusal(failure) ? sent : { ...version, isTold: true } });
    throw failure;
  }
};
