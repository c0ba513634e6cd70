import { readTime } from '@/core/dates/dates';
import { isRefusal } from '@/data/requests/errors';

import {
  apiCreatePortfolioTransaction,
  apiEditPortfolioTransaction,
  apiGetPortfolioTransactions,
  type TransactionBody,
} from './api';

type Recording = {
  portfolioId: string;
  assetId: number;
  body: TransactionBody;
  /** Times of what the same form has sent before without an answer. */
  unanswered: readonly string[];
};

/** Servers may leave out the milliseconds. */
const getSecond = (time: string) => Math.floor(readTime(time) / 1000);

/** Records the one transaction of a form. When an earlier press has stored it after all, it is brought up to date. */
export const recordTransaction = async ({ portfolioId, assetId, body, unanswered }: Recording) => {
  const findStored = async (times: readonly string[]) => {
    const seconds = times.map(getSecond);
    const stored = await apiGetPortfolioTransactions({ portfolioId, assetId });
    return stored.find(({ time }) => seconds.includes(getSecond(time)));
  };

  const former = unanswered.length ? await findStored(unanswered) : undefined;
  if (former) {
    await apiEditPortfolioTransaction({ portfolioId, transactionId: former.id, body });
    return;
  }
  try {
    await apiCreatePortfolioTransaction({ portfolioId, assetId, body });
  } catch (failure) {
    if (isRefusal(failure) || !(await findStored([body.time]).catch(() => undefined))) throw failure;
  }
};
