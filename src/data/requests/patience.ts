import { TimeOut } from './errors';

export const TIME_OUT = 20_000;

type Exchange<Result> = (signal: AbortSignal, noteLife: () => void) => Promise<Result>;

/**
 * Ends an exchange in which nothing has moved for the time-out. As long as something does, a slow line is waited for: what
 * it has brought would have to come again.
 */
export const waitWhileAlive = async <Result>(withdrawal: AbortSignal, exchange: Exchange<Result>) => {
  const attempt = new AbortController();
  const end = () => attempt.abort();
  withdrawal.addEventListener('abort', end);
  if (withdrawal.aborted) end();

  // by a clock that rests while the phone sleeps, as the connection does
  let movedAt = performance.now();
  let hasTimedOut = false;
  const watch = () => {
    const left = movedAt + TIME_OUT - performance.now();
    hasTimedOut = left <= 0;
    if (hasTimedOut) end();
    else timer = setTimeout(watch, left);
  };
  let timer = setTimeout(watch, TIME_OUT);

  try {
    return await exchange(attempt.signal, () => {
      movedAt = performance.now();
    });
  } catch (failure) {
    throw hasTimedOut ? new TimeOut() : failure;
  } finally {
    clearTimeout(timer);
    withdrawal.removeEventListener('abort', end);
  }
};
