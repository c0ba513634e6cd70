import { isRefusal } from '@/data/requests/errors';

/** Nobody knows whether the server has taken what it was sent. */
export class UnknownOutcome extends Error {}

/** After a failure: what the server has taken all the same. Fails as the request did when it has not, or has refused. */
export const findArrived = async <Found>(failure: unknown, find: () => Promise<Found | undefined>) => {
  if (isRefusal(failure)) throw failure;
  const found = await find().catch(() => {
    throw new UnknownOutcome();
  });
  if (found === undefined) throw failure;
  return found;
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
  const former = unanswered.has(name) ? await find().catch(() => undefined) : undefined;
  unanswered.add(name);
  const created =
    former === undefined ? await create().catch((failure: unknown) => findArrived(failure, find)) : former;
  unanswered.delete(name);
  return created;
};
