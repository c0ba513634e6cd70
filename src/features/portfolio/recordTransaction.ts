import { sendAndFind } from '@/data/publishing/lostAnswer';
import { CANCELLED, getStatus } from '@/data/requests/errors';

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
    if (body.type === 'sell' || hasSignInEnded(failure)) throw failure;
    return [];
  });
  const others = stored.filter(({ id }) => id !== transactionId);
  return { ...body, time: findFreeTime(body, others) };
};

export type SentTrade = { assetId: number; time: string };

type Recording = Key & {
  body: TransactionBody;
  /** Takes what the same form has sent. What is stored of that asset at that time is its transaction. */
  sent: SentTrade[];
};

/** Records the one transaction of a form. When an earlier press has stored it after all, it is brought up to date. */
export const recordTransaction = async ({ body, sent, ...key }: Recording) => {
  const findStored = async () => {
    const seconds = sent.filter(({ assetId }) => assetId === key.assetId).map(({ time }) => getSecond(time));
    return seconds.length
      ? (await apiGetPortfolioTransactions(key)).find(({ time }) => seconds.includes(getSecond(time)))
      : undefined;
  };

  const former = await findStored();
  sent.push({ assetId: key.assetId, time: body.time });
  if (former) {
    await apiEditPortfolioTransaction({ portfolioId: key.portfolioId, transactionId: former.id, body });
    return;
  }
  await sendAndFind(() => apiCreatePortfolioTransaction({ ...key, body }), findStored);
};
