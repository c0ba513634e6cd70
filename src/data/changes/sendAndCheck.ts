import { isRetryableRequestError } from '../requests/errors';

/** Whoever waits for the outcome has waited for the lost answer already. */
const LONGEST_LOOK = 5000;

/** What the server holds after a change whose answer got lost; undefined when that is not known soon. */
export const lookBriefly = <Held>(ask: () => Promise<Held>) =>
  Promise.race([
    ask().catch(() => undefined),
    new Promise<undefined>((resolve) => setTimeout(resolve, LONGEST_LOOK, undefined)),
  ]);

/**
 * Sends a change, and asks after a failure whether the server holds it all the same: `ask` gives undefined when it does not.
 * When that is not known soon, the change has failed.
 */
export const sendAndCheck = async <Reply>(send: () => Promise<Reply>, ask: () => Promise<Reply | undefined>) => {
  try {
    return await send();
  } catch (failure) {
    // perhaps only the reply was lost
    const held = isRetryableRequestError(failure) ? await lookBriefly(ask) : undefined;
    if (held === undefined) throw failure;
    return held;
  }
};
