import { isRetryableRequestError } from '../requests/errors';

/** Sends a change, and asks after a failure whether the server holds it all the same: `ask` gives undefined when it does not. */
export const sendAndCheck = async <Reply>(send: () => Promise<Reply>, ask: () => Promise<Reply | undefined>) => {
  try {
    return await send();
  } catch (failure) {
    // perhaps only the reply was lost
    const held = isRetryableRequestError(failure) ? await ask().catch(() => undefined) : undefined;
    if (held === undefined) throw failure;
    return held;
  }
};
