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
