import { isRetryableRequestError } from '../requests/errors';

/** Whoever waits for the outcome has waited for the lost answer already. */
const LONGEST_LOOK = 5000;
const LONGEST_WAIT = 25_000;

/** How long to look for what was sent then: an answer that got lost at once leaves a slow line its time. */
export const getTimeToLook = (sentAt: number) => Math.max(LONGEST_LOOK, sentAt + LONGEST_WAIT - Date.now());

/** What the server holds after a change whose answer got lost; undefined when that is not known soon. */
export const lookBriefly = async <Held>(ask: () => Promise<Held>, longest = LONGEST_LOOK) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, longest, undefined);
  });
  const held = await Promise.race([ask().catch(() => undefined), end]);
  clearTimeout(timer);
  return held;
};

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
