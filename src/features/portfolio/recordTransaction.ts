import { sendAndFind, UnknownOutcome } from '@/data/publishing/lostAnswer';
import { CANCELLED, getStatus, isTimeOut } from '@/data/requests/errors';

import {
  apiCreatePortfolioTransaction,
  apiEditPortfolioTransaction,
  apiGetPortfolioTransactions,
  type TransactionBody,
} from './api';
import { findFreeTime, getSecond } from './transactionTime';

type Key = { portfolioId: string; assetId: number };

/** A request ends with the sign-in under which it was made. */
const hasSignInEnded = (failure: unknown) => [401, CANCELLED.status].includes(getStatus(failure));

/**
 * For a trade whose hour nobody has stated: gives it its place among the others of its asset. A purchase needs none when they
 * are unknown; a sale might come before the purchase of what is sold.
 */
export const placeTransaction = async (body: TransactionBody, key: Key, transactionId?: string) => {
  const stored = await apiGetPortfolioTransactions(key).catch((failure: unknown) => {
    if (body.type === 'sell' || hasSignInEnded(failure) || isTimeOut(failure)) throw failure;
    return [];
  });
  const others = stored.filter(({ id }) => id !== transactionId);
  return { ...body, time: findFreeTime(body, others) };
};

/** What a form has sent so far. */
export type Attempts = {
  /** What is stored of such an asset at that time is the form's transaction. */
  trades: { assetId: number; time: string; entry: string }[];
  /** The server holds one of them, or nobody knows whether it does: the holdings may have changed already. */
  mayBeStored: boolean;
};

type Recording = Key & {
  body: TransactionBody;
  /** What people have entered, whatever the prices of the moment make of it. */
  entry: string;
  /** Of the same form; this one is added. */
  attempts: Attempts;
};

/** Records the one transaction of a form. What an earlier press has stored is corrected if people have changed the form. */
export const recordTransaction = async ({ body, entry, attempts, ...key }: Recording) => {
  const getAttempts = ({ time }: Pick<TransactionBody, 'time'>) =>
    attempts.trades.filter((trade) => trade.assetId === key.assetId && getSecond(trade.time) === getSecond(time));
  const findStored = async () =>
    attempts.trades.some(({ assetId }) => assetId === key.assetId)
      ? (await apiGetPortfolioTransactions(key)).find((stored) => getAttempts(stored).length > 0)
      : undefined;

  const former = await findStored();
  attempts.mayBeStored = former !== undefined;
  // of several with one time nobody knows which has arrived
  if (former && getAttempts(former).every((attempt) => attempt.entry === entry)) return;
  attempts.trades.push({ assetId: key.assetId, time: body.time, entry });
  if (former) {
    await apiEditPortfolioTransaction({ portfolioId: key.portfolioId, transactionId: former.id, body });
    return;
  }
  try {
    await sendAndFind(() => apiCreatePortfolioTransaction({ ...key, body }), findStored);
  } catch (failure) {
    attempts.mayBeStored = failure instanceof UnknownOutcome;
    throw failure;
  }
};
