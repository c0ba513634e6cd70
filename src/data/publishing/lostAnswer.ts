import { onlineManager } from '@tanstack/react-query';

import { getTimeToLook, lookBriefly } from '@/data/changes/sendAndCheck';
import type { Numeric } from '@/data/coins/numeric';
import { getStatus, isRefusal, isTimeOut } from '@/data/requests/errors';

/** Nobody knows whether the server has taken what it was sent. */
export class UnknownOutcome extends Error {}

const PAUSE = 3000;

/** Asks until there is an answer or no time left: the network that has lost one may lose questions, too. */
const askUntil = async <Answer>(end: number, ask: () => Promise<Answer>): Promise<Answer> => {
  try {
    return await ask();
  } catch (failure) {
    // a server that is down has answered: it is left in peace
    if (getStatus(failure) !== 0 || isTimeOut(failure) || Date.now() + PAUSE > end) throw failure;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return askUntil(end, ask);
  }
};

/** Sends something, and finds after a failure what the server has taken all the same. Fails as the request did when there is nothing. */
export const sendAndFind = async <Reply, Found>(
  send: () => Promise<Reply>,
  find: (failure: unknown) => Promise<Found | undefined>,
) => {
  const hasNetwork = onlineManager.isOnline();
  const sentAt = Date.now();
  try {
    return await send();
  } catch (failure) {
    // without a network nothing has left the phone
    if (isRefusal(failure) || !hasNetwork) throw failure;
    const time = getTimeToLook(sentAt);
    const end = Date.now() + time;
    const look = await lookBriefly(async () => ({ found: await askUntil(end, () => find(failure)) }), time);
    if (!look) throw new UnknownOutcome();
    if (look.found === undefined) throw failure;
    return look.found;
  }
};

/** What has been asked for without an answer. */
const unanswered = new Set<string>();

type Creation<Created> = {
  /** The same for each try. */
  name: string;
  create: () => Promise<Created>;
  find: () => Promise<Created | undefined>;
};

/** Creates a record once, although answers get lost and the button is pressed again. */
export const createOnce = async <Created>({ name, create, find }: Creation<Created>) => {
  const wasUnanswered = unanswered.has(name);
  const findFormer = () =>
    find().catch((failure: unknown) => {
      // no server has told that there is none
      if (getStatus(failure) !== undefined) throw new UnknownOutcome();
      return undefined;
    });
  const former = wasUnanswered ? await findFormer() : undefined;
  unanswered.add(name);
  try {
    const created = former === undefined ? await sendAndFind(create, find) : former;
    unanswered.delete(name);
    return created;
  } catch (failure) {
    // what is there next time is none of this try
    if (isRefusal(failure) && !wasUnanswered) unanswered.delete(name);
    throw failure;
  }
};

type Named = { id: Numeric; name: string };

/** The new record of a name: none of those that were `known` before. Fails when nobody knows which these are. */
export const findNew = async <Row extends Named>(
  getRows: () => Promise<Row[]>,
  name: string,
  known?: readonly Numeric[],
) => {
  if (!known) throw new Error('Nobody knows what was there before');
  return (await getRows()).find((row) => row.name === name.trim() && !known.includes(row.id));
};
