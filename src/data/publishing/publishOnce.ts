import { lookBriefly } from '@/data/changes/sendAndCheck';
import { isRefusal, isTimeOut } from '@/data/requests/errors';

import { sendAndFind, UnknownOutcome } from './lostAnswer';
import { findText, type Place, type Row, waitForNewestId } from './place';
import { noteArrival, noteSending, noteUnknown, readWriting, type SentText, storeWriting } from './writing';

/** Another wording of the text, which had got no answer, has arrived. */
export class FormerVersionArrived extends Error {}

type Publication<Reply, PlaceRow extends Row> = Pick<SentText, 'words' | 'text'> & {
  place: Place<PlaceRow>;
  send: () => Promise<Reply>;
  /** A changed text is the same one in other words, not another text. */
  hasVersions?: boolean;
  /** Renews the list in which its writer is told to look for it, and tells whether that has worked. */
  renewList?: () => Promise<boolean>;
};

/**
 * Publishes a text once, although answers get lost, the app is ended and the button is pressed again. People may say the
 * same thing twice, so only its id proves that a text has arrived: it is newer than all that stood there before the first
 * key. A second press looks for it before it sends anything. When nobody can tell, its writer is told to look for it, and
 * may then send it again.
 */
export const publishOnce = async <Reply extends Row | undefined, PlaceRow extends Row & Reply>({
  place,
  words,
  text,
  send,
  hasVersions = false,
  renewList,
}: Publication<Reply, PlaceRow>): Promise<Reply> => {
  await waitForNewestId(place);
  const writing = readWriting(place) ?? { begun: Date.now() };
  const { sent: former } = writing;
  let hasHung = false;

  if (former) {
    const isSame = former.text === text;
    const arrived = await findText(place, former.words, writing).catch((failure: unknown) => {
      hasHung = isTimeOut(failure);
      const isAnotherText = !isSame && !hasVersions;
      // what has come since and may be it is new to its writer
      const mayRepeat = former.mayRepeat && writing.candidate === undefined;
      if (isAnotherText || mayRepeat) return undefined;
      void noteUnknown(place, writing, former, renewList?.());
      throw new UnknownOutcome();
    });
    if (arrived) {
      noteArrival(place, writing, arrived);
      if (isSame) return arrived;
      if (hasVersions) throw new FormerVersionArrived();
    }
  }

  const sent = { words, text };
  noteSending(place, writing, sent);
  try {
    const outcome = sendAndFind(send, () => findText(place, words, writing));
    // the first question has taken most of the time that anybody waits
    if (hasHung && !(await lookBriefly(() => Promise.allSettled([outcome])))) throw new UnknownOutcome();
    noteArrival(place, writing, await outcome);
    return outcome;
  } catch (failure) {
    // a refusal leaves all as it was before the press
    if (isRefusal(failure)) storeWriting(place, writing);
    else if (failure instanceof UnknownOutcome) void noteUnknown(place, writing, sent, renewList?.());
    else storeWriting(place, { ...writing, sent: { ...sent, mayRepeat: true } });
    throw failure;
  }
};
